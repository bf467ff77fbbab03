import { configureStore } from '@reduxjs/toolkit';

import { createFetchAPI } from '@packages/request/createFetchAPI';
import { publishFetchAPI } from '@packages/request/fetchAPIRef';

import { rootReducer } from '../rootReducer';

/** A new store, which no storage knows of, before a backend that answers the given methods and refuses all others. */
export function startStore(answers: Record<string, unknown> = {}) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const method = String(url).split('api/pmobile/')[1];
    const refusal = { error: { code: 500, message: 'refused' } };
    return new Response(JSON.stringify(method in answers ? { result: answers[method] } : refusal));
  });
  const requestParams = { projectId: 'carvesta' };
  publishFetchAPI(createFetchAPI({ requestParams, getAuth: () => ({}), updateToken: async () => ({}) }));
  return configureStore({ reducer: rootReducer });
}
