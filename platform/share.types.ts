export type Share = {
  /** Offers a file to the phone's other applications. Resolves when the sheet is closed, rejects when it cannot open. */
  file(path: string): Promise<void>;
};
