export type Coordinates = { latitude: number; longitude: number };

export type PositionOptions = {
  enableHighAccuracy?: boolean;
  /** Milliseconds to wait for an answer; 10 seconds when absent. */
  timeout?: number;
  /** Accepts a remembered position that is at most this many milliseconds old. */
  maximumAge?: number;
};

export type Position = {
  /** Asks an Android customer for the precise position, after `reason` if the system wants one. True elsewhere: iOS asks by itself. */
  requestPermission(reason?: { title: string; message: string }): Promise<boolean>;
  /** Rejects when the position is refused, unknown or late. */
  getCurrent(options?: PositionOptions): Promise<Coordinates>;
  /** Reports every move until the returned function is called. Failures are silent. */
  watch(onMove: (coordinates: Coordinates) => void): () => void;
};
