import { createContext, useContext, useLayoutEffect, useMemo } from 'react';
import type { ReactNode } from 'react';

import { createFetchAPI } from './createFetchAPI';
import type { FetchAPIContextValue, FetchAPIInputs } from './createFetchAPI';
import { publishFetchAPI } from './fetchAPIRef';

export const FetchAPIContext = createContext<FetchAPIContextValue | null>(null);

export function FetchAPIProvider({
  requestParams,
  getAuth,
  updateToken,
  isTokenRefused,
  interceptor,
  children,
}: FetchAPIInputs & { children: ReactNode }) {
  // Effects all over the application depend on the fetch function.
  const context = useMemo(
    () => createFetchAPI({ requestParams, getAuth, updateToken, isTokenRefused, interceptor }),
    [requestParams, getAuth, updateToken, isTokenRefused, interceptor],
  );
  // A layout effect, so that it runs before the first requests, which the children's effects send.
  useLayoutEffect(() => publishFetchAPI(context), [context]);

  return <FetchAPIContext value={context}>{children}</FetchAPIContext>;
}

export function useFetchAPI(): FetchAPIContextValue {
  const context = useContext(FetchAPIContext);
  if (!context) throw new Error('useFetchAPI must be used within a Provider');
  return context;
}
