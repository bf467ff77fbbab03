import { createFetchAPI } from '../createFetchAPI';
import { publishFetchAPI } from '../fetchAPIRef';
import type { AuthTokens } from '../request.types';

/** Lets a test send requests without showing the provider. */
export const startRequests = (auth: Partial<AuthTokens> = {}) =>
  publishFetchAPI(
    createFetchAPI({
      requestParams: { projectId: 'carvesta' },
      getAuth: () => auth,
      updateToken: async () => auth,
    }),
  );
