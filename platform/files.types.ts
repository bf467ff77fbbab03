export type FolderEntry = { name: string; path: string };

/** Paths are plain ("/…/Logs/a.txt"). Everything but `getUri` rejects with a `message` and a `code`. */
export type Files = {
  documentsFolder: string;
  cacheFolder: string;
  /** The phone's own downloads, which the customer sees. */
  downloadsFolder: string;
  /** Makes the folders above it too; a folder that is there already stays. Its content is left out of backups. */
  makeFolder(path: string): Promise<void>;
  list(folder: string): Promise<FolderEntry[]>;
  readText(path: string): Promise<string>;
  readBase64(path: string): Promise<string>;
  write(path: string, text: string): Promise<void>;
  /** Makes the file when it is missing. */
  append(path: string, text: string): Promise<void>;
  /** Takes the place of what is there. */
  copy(from: string, to: string): Promise<void>;
  /** Removes a file, or a folder with its content. May reject when nothing is there. */
  remove(path: string): Promise<void>;
  /** The file's address for pictures and uploads. Ask for it anew after each start of the application. */
  getUri(path: string): Promise<string>;
};
