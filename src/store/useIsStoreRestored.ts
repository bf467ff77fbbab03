import { useSyncExternalStore } from 'react';

import { persistStore, store } from './store';

/** False until the store holds what the last run left. Nothing may be drawn before. */
export const useIsStoreRestored = () => useSyncExternalStore(store.subscribe, persistStore.isRestored);
