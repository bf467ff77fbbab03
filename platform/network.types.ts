export type Network = {
  /** True also when the phone can't tell: then a request will. */
  isConnected(): Promise<boolean>;
};
