import { configureStore } from '@reduxjs/toolkit';
import type { UnknownAction } from '@reduxjs/toolkit';

import { isReleaseBuild } from '@/base/isReleaseBuild';

import { actionLog } from './actionLog';
import { dropLateAnswers } from './dropLateAnswers';
import { createPersistStore } from './persistence/createPersistStore';
import { restoreState, stateRestored } from './persistence/restoreState';
import { initialState, rootReducer } from './rootReducer';
import type { RootState } from './RootState';

const isLogging = !isReleaseBuild && process.env.NODE_ENV !== 'test';

const reducer = (state: RootState = initialState, action: UnknownAction) =>
  stateRestored.match(action) ? restoreState(state, action.payload) : rootReducer(state, action);

/** Makes the store, which at once begins to restore what the last run left. */
export function configureStoreWithPersist() {
  const store = configureStore({
    reducer,
    devTools: !isReleaseBuild,
    middleware: (getDefaultMiddleware) =>
      // Routes carry functions in their parameters, and `appState` holds the last ones.
      getDefaultMiddleware({ serializableCheck: false })
        .prepend(dropLateAnswers)
        .concat(isLogging ? [actionLog] : []),
  });
  return { store, persistStore: createPersistStore(store) };
}
