export type SecureStorage = {
  /** `null` when nothing is stored; rejects when the storage cannot be read. */
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};
