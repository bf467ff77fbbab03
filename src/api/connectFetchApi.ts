type FetchApiConnections = {
  /** The backend has blocked the customer. */
  onUserBlocked: () => void;
  /** Hours from UTC of the customer's city. */
  getUserTimezone: () => number;
  /** Orders nothing twice: see `store/profile/openOrders.ts`. */
  keepOrder: <Given>(call: string, order: () => Promise<Given>) => Promise<Given>;
};

/** What the request layer needs of the layers above it. */
export const connections: FetchApiConnections = {
  onUserBlocked: () => undefined,
  getUserTimezone: () => -new Date().getTimezoneOffset() / 60,
  keepOrder: (_call, order) => order(),
};

/** Called once at start. */
export function connectFetchApi(given: Partial<FetchApiConnections>) {
  Object.assign(connections, given);
}
