import { getRootAppState } from '@/store/getRootAppState';
import type { VerificationPhotos } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { files } from '@platform/files';
import type { PhotoFile } from '@platform/photo.types';
import { resizePhoto } from '@platform/resizePhoto';

import { DOCUMENTS } from './DOCUMENTS';

const FOLDER = `${files.documentsFolder}/VerificationPhotos`;
const MAX_WIDTH = 2880;
const MAX_HEIGHT = 1620;

const getPhotos = () => getRootAppState().profile.userVerificationPhotos;

/** A file that has gone already is as good as deleted. */
export const deletePhotoFile = (path: string) => files.remove(path).catch(() => undefined);

/** Turns a shot of the camera into the photo to upload. It lies where the system never clears up. */
export async function keepPhoto(shotPath: string): Promise<PhotoFile> {
  const drafts = [shotPath];
  try {
    const photo = await resizePhoto(shotPath, MAX_WIDTH, MAX_HEIGHT);
    drafts.push(photo.path);
    const path = `${FOLDER}/${photo.name}`;
    await files.makeFolder(FOLDER);
    await files.copy(photo.path, path);
    return { ...photo, path, uri: await files.getUri(path) };
  } finally {
    await Promise.all(drafts.map(deletePhotoFile)); // before the photo is shown: the customer may leave then
  }
}

let following: Promise<void> | undefined;

/**
 * Finds the photos of earlier runs again, and from then on deletes the file of every photo that the store lets go
 * of: taken anew, removed, uploaded, or left behind by a sign-out.
 */
export const followStoredPhotos = () => (following ??= restorePhotos());

async function restorePhotos() {
  const found = await files.list(FOLDER).catch(() => []); // there is no folder before the first photo
  const photos = getPhotos();

  for (const { entry, setPhoto, clearPhoto } of DOCUMENTS) {
    const photo = photos[entry];
    const file = found.find(({ name }) => name === photo?.name);
    // Addresses end with the run, and an update of the application moves its folder on iOS.
    const uri = file && (await files.getUri(file.path));
    if (!photo || getPhotos()[entry] !== photo) continue; // replaced or removed meanwhile
    store.dispatch(file && uri ? setPhoto({ ...photo, path: file.path, uri }) : clearPhoto());
  }

  deleteDroppedPhotos();
  const kept = getPaths(getPhotos());
  const forgotten = found.filter(({ path }) => !kept.includes(path));
  await Promise.all(forgotten.map(({ path }) => deletePhotoFile(path)));
}

function deleteDroppedPhotos() {
  let known = getPhotos();
  store.subscribe(() => {
    const photos = getPhotos();
    if (photos === known) return;
    const kept = getPaths(photos);
    getPaths(known)
      .filter((path) => !kept.includes(path))
      .forEach(deletePhotoFile);
    known = photos;
  });
}

const getPaths = (photos: VerificationPhotos) => Object.values(photos).flatMap((photo) => photo?.path ?? []);
