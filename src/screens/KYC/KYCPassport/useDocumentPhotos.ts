/*
 * Reads the photos from the store and ties each document to the camera page. A shot comes back
 * through onPhoto into savePhoto, which has the file kept and stores the result; the changed store
 * then flows into photos and series.
 */
import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';

import { DOCUMENTS } from '../DOCUMENTS';
import type { VerificationDocument } from '../DOCUMENTS';
import { followStoredPhotos, keepPhoto } from '../photoFiles';

/** The five photos, and the way to the camera for each. */
export function useDocumentPhotos(navigation: ScreenProps<'KYCPassport'>['navigation']) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const photos = useAppSelector((state) => state.profile.userVerificationPhotos);
  const [prepared, setPrepared] = useState<VerificationDocument>(); // its shot is being made smaller
  // Follows the order of DOCUMENTS, which the camera's guide relies on: current is an index into
  // the same list. null stands for no photo.
  const series = DOCUMENTS.map(({ entry }) => photos[entry] !== null);

  useEffect(() => void followStoredPhotos(), []);

  async function savePhoto(document: VerificationDocument, shotPath: string) {
    setPrepared(document);
    try {
      // The store gets what keepPhoto resolves to, not the camera's own path. If keepPhoto fails,
      // nothing is dispatched and the photo isn't reported.
      await dispatch(async (dispatchInTime) => dispatchInTime(document.setPhoto(await keepPhoto(shotPath))));
      document.reportPhoto();
    } catch {
      alert.show({ title: getLocale('photo_not_saved') });
    }
    // Another document's shot may have come in during the save, so only this document's own mark
    // is cleared.
    setPrepared((latest) => (latest === document ? undefined : latest));
  }

  function openCamera(document: VerificationDocument) {
    const { title, ...options } = document.camera;
    const { shape, text } = document.guide;
    navigation.navigate('Camera', {
      ...options,
      title: getLocale(title),
      guide: { shape, text: getLocale(text), series, current: DOCUMENTS.indexOf(document) },
      preview: photos[document.entry],
      // The camera may answer true instead of a shot, and then there is no path to save.
      onPhoto: (shot) => shot !== true && savePhoto(document, shot.path),
      onDiscardPreview: () => dispatch(document.clearPhoto()),
    });
  }

  return {
    photos,
    series,
    prepared,
    openCamera,
    removePhoto: (document: VerificationDocument) => dispatch(document.clearPhoto()),
  };
}
