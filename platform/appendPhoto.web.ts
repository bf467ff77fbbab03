/*
 * Reads the photo's blob by its path and adds it to the form.
 */
import type { AppendPhoto } from './appendPhoto.types';
import { files } from './files.web';

export const appendPhoto: AppendPhoto = async (form, partName, { path, name }) =>
  form.append(partName, await files.read(path), name);
