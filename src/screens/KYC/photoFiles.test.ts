/*
 * Runs one life of the stored photos against the real store and the web file storage: a start,
 * then a sign-out. Files and store entries have to exist before `followStoredPhotos`, which
 * restores once per module load and returns the same promise afterwards.
 */
import { waitFor } from '@testing-library/react';

import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { setPassportPhoto, setSelfiePhoto } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { files } from '@platform/files.web';

import { followStoredPhotos } from './photoFiles';

const folder = `${files.documentsFolder}/VerificationPhotos`;
const getPhotos = () => store.getState().profile.userVerificationPhotos;

/** As the last run left it. */
const storedPhoto = (name: string) => ({ name, path: `/moved/since/${name}`, uri: 'blob:dead', size: 4 });

test('a start finds the photos that are still there, and a sign-out leaves none behind', async () => {
  await files.makeFolder(folder);
  // "forgotten.jpg" has a file but no store entry; "gone.jpg" below is the reverse.
  for (const name of ['passport.jpg', 'forgotten.jpg'])
    await files.write(`${folder}/${name}`, new Blob(['jpeg']));
  store.dispatch(setPassportPhoto(storedPhoto('passport.jpg')));
  store.dispatch(setSelfiePhoto(storedPhoto('gone.jpg')));

  await followStoredPhotos();
  expect(getPhotos().selfiePhoto).toBeNull();
  // The photo was found by its name, since its stored path was outdated.
  expect(getPhotos().passportPhoto?.path).toBe(`${folder}/passport.jpg`);
  expect(getPhotos().passportPhoto?.uri).not.toBe('blob:dead');
  expect(await files.list(folder)).toMatchObject([{ name: 'passport.jpg' }]);

  store.dispatch(logoutAndClearStore());
  // The store's subscriber deletes files without anyone awaiting it, hence the polling.
  await waitFor(async () => expect(await files.list(folder)).toEqual([]));
});
