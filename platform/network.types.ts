export type Network = {
  /** False also when the phone cannot tell. */
  isConnected(): Promise<boolean>;
};
