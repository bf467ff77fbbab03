export type Coordinates = { latitude: number; longitude: number };

export type PositionOptions = {
  enableHighAccuracy?: boolean;
  /** Milliseconds to wait for an answer; 10 seconds when absent. */
  timeout?: number;
  /** Accepts a remembered position that is at most this many milliseconds old. */
  maximumAge?: number;
};

export type PermissionReason = { title: string; message: string };

export type Position = {
  /**
   * Asks the customer, unless the system knows the answer. Needed before the others, and before a map that shows
   * them. `reason` is for whoever has refused once and may be asked again, which only Android allows.
   */
  requestPermission(reason?: PermissionReason): Promise<boolean>;
  /** Rejects when the position is refused, unknown or late. */
  getCurrent(options?: PositionOptions): Promise<Coordinates>;
  /** Reports every move until the returned function is called. Failures are silent. */
  watch(onMove: (coordinates: Coordinates) => void): () => void;
};
