import { configureStore } from '@reduxjs/toolkit';

import { answerWith } from '@/api/testing/answerWith';
import { startRequests } from '@packages/request/testing/startRequests';

import { dropLateAnswers } from '../dropLateAnswers';
import { rootReducer } from '../rootReducer';

/** A new store, which no storage knows of, before a backend that answers as `answerWith` says. */
export function startStore(answers: Record<string, unknown> = {}) {
  answerWith(answers);
  startRequests();
  return configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) => getDefaultMiddleware().prepend(dropLateAnswers),
  });
}
