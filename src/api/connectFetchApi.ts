type FetchApiConnections = {
  /** The backend has blocked the customer. */
  onUserBlocked: () => void;
  /** Hours from UTC of the customer's city. */
  getUserTimezone: () => number;
};

/** What the request layer needs of the layers above it. */
export const connections: FetchApiConnections = {
  onUserBlocked: () => undefined,
  getUserTimezone: () => -new Date().getTimezoneOffset() / 60,
};

/** Called once at start. */
export function connectFetchApi(given: FetchApiConnections) {
  Object.assign(connections, given);
}
