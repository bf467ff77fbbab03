/*
 * Plays a file system in IndexedDB, as a flat store from whole paths to blobs. Folders are mostly
 * a matter of prefixes: a file can be written without its folder, and listing or removing one
 * searches all keys. What is not found rejects with the code ENOENT.
 */
import { createStore, delMany, get, keys, set, update } from 'idb-keyval';

import type { Files } from './files.types';

/** Whole paths are the keys. `null` stands for a folder. */
type Content = Blob | null;

const store = createStore('files', 'files');

const missing = (path: string) => Object.assign(new Error(`There is no ${path}`), { code: 'ENOENT' });

// Text is kept as blobs too: the browser appends to them without handing their content over.
const toText = (...parts: BlobPart[]) => new Blob(parts, { type: 'text/plain' });

async function read(path: string) {
  const content = await get<Content>(path, store);
  // Reading a folder's `null` ends here as well.
  if (!content) throw missing(path);
  return content;
}

async function getPathsFrom(path: string) {
  // The slash keeps `/a/Logs2` out of `/a/Logs`. The folder's own key counts, so an empty folder
  // that was made is found.
  const found = (await keys<string>(store)).filter((key) => key === path || key.startsWith(`${path}/`));
  if (found.length === 0) throw missing(path);
  return found;
}

/** The browser's form also takes pictures and gives them back, as blobs. */
export const files = {
  documentsFolder: '/documents',
  cacheFolder: '/cache',
  downloadsFolder: '/downloads',
  read,
  // Touches only the folder's own key, so files already under it stay.
  makeFolder: (path: string) => set(path, null, store),
  async list(folder: string) {
    const paths = (await getPathsFrom(folder)).filter((path) => path !== folder);
    // `/a/old/x` and `/a/old/y` both give `old` in `/a`; the set keeps one.
    const names = new Set(paths.map((path) => path.slice(folder.length + 1).split('/')[0]));
    return [...names].map((name) => ({ name, path: `${folder}/${name}` }));
  },
  readText: async (path: string) => (await read(path)).text(),
  async readBase64(path: string) {
    const bytes = new Uint8Array(await (await read(path)).arrayBuffer());
    // `btoa` takes only characters up to 255, so each byte becomes one character.
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  },
  write: (path: string, content: string | Blob) =>
    set(path, typeof content === 'string' ? toText(content) : content, store),
  // `update` reads and writes in one transaction, so simultaneous appends do not overwrite each
  // other.
  append: (path: string, text: string) =>
    update<Content>(path, (content) => (content ? toText(content, text) : toText(text)), store),
  copy: async (from: string, to: string) => set(to, await read(from), store),
  remove: async (path: string) => delMany(await getPathsFrom(path), store),
  getUri: async (path: string) => URL.createObjectURL(await read(path)),
} satisfies Files & { read: typeof read };
