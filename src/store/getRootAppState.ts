import { store } from './store';

/** The state for code outside elements. */
export const getRootAppState = () => store.getState();
