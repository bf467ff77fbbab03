export type StoreVersion = {
  /** The application's page in this phone's store; absent where there is no store. */
  getPage(): string | undefined;
  /** The newest version in the store, such as "4.32.0"; rejects when the store does not tell. */
  getLatest(): Promise<string>;
};
