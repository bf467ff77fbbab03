export type DownloadNotice = { title: string; description: string; type: string };

/**
 * Saves what lies at the address as a file; the address alone has to give access. Android tells its owner
 * about it. Rejects when the server refuses.
 */
export type DownloadFile = (address: string, path: string, notice: DownloadNotice) => Promise<void>;
