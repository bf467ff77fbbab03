type IdentityConnections = {
  /** Ends the customer's session in the application. */
  logout: () => void;
};

/** What this package needs of the application. */
export const connections: IdentityConnections = { logout: () => undefined };

/** Called once at start. */
export function connectIdentity(given: IdentityConnections) {
  Object.assign(connections, given);
}
