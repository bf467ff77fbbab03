/**
 * Saves what lies at the address as a file; the address alone has to give access. Rejects when the server refuses.
 */
export type DownloadFile = (address: string, path: string) => Promise<void>;
