import type { FetchAPIContextValue } from './createFetchAPI';

/** The provider's fetch function, for code outside elements. `null` until the provider has been shown. */
export let fetchAPIRef: FetchAPIContextValue['fetchAPI'] | null = null;

/** The rest of what the provider knows, for the few requests that are sent without the package. */
export let fetchAPIContextRef: FetchAPIContextValue | null = null;

export function publishFetchAPI(context: FetchAPIContextValue) {
  fetchAPIRef = context.fetchAPI;
  fetchAPIContextRef = context;
}
