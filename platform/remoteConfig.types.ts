/** Rejects and throws when the service cannot be reached. */
export type RemoteConfig = {
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** An empty text when the service holds no such key. */
  getText(key: string): string;
};
