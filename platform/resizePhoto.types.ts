import type { PhotoFile } from './photo.types';

/**
 * Makes a JPEG of the best quality that fits into the given size and keeps the proportions; a smaller
 * picture keeps its size. Takes a path or an address. Rejects when there is no such picture.
 */
export type ResizePhoto = (source: string, maxWidth: number, maxHeight: number) => Promise<PhotoFile>;
