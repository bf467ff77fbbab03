import type { PhotoFile } from './photo.types';

/** Adds a JPEG file to a form that `fetch` sends. */
export type AppendPhoto = (form: FormData, partName: string, photo: PhotoFile) => Promise<void>;
