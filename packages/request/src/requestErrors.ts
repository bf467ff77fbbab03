/** The outcome of a request that got no answer in time. */
export const FETCH_API_CONNECTION_REFUSED_ERROR = {
  statusCode: 408,
  error: 'app_connection_refused',
  message: 'connection refused via application cause timeout',
} as const;

/** Thrown at callers that do not want to wait for the network. 879 is no HTTP status. */
export const CODE_OFFLINE_ERROR = {
  statusCode: 879,
  error: 'no_internet_connection',
  message: 'no internet connection',
} as const;
