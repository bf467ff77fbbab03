/*
 * Runs one camera session: chooses the device, decides when the picture is live, takes a photo and
 * holds it until the customer accepts or rejects it. `isActive` joins permission, device, focus,
 * foreground and the absence of a photo. Once the view has also reported that it is initialized, a
 * short delay ends the pending state. A photo stops the picture, and rejecting it starts the same
 * path again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import type { RouteParams } from '@/base/ScreenProps';
import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';
import type { CameraHandle, CameraPhoto, CameraPosition } from '@platform/Camera.types';
import { foreground } from '@platform/foreground';
import { useCameraDevice } from '@platform/useCameraDevice';

import { deletePhotoFile } from '../photoFiles';
import { getNextFlash, keepFlash } from './flash';
import type { FlashMode } from './flash';

/** A camera that has just started still looks for light and focus. */
const SETTLING_TIME = 500;

/** A phone may need a moment to list its cameras. */
const SEARCH_TIME = 2000;

const OTHER_SIDE = { back: 'front', front: 'back' } as const;

type CameraOptions = NonNullable<RouteParams['Camera']> & {
  /**
   * `null`, while the answer is still open, keeps the picture off just as `false` does.
   */
  hasPermission: boolean | null;
  onClose: () => void;
};

/** The live picture, and the photo that the customer looks at before accepting it. */
export function useCamera({
  type = 'back',
  preview,
  onPhoto,
  onDiscardPreview,
  hasPermission,
  onClose,
}: CameraOptions) {
  const { getLocale } = useLocale();
  const view = useRef<CameraHandle>(null);
  const [wantedPosition, setPosition] = useState<CameraPosition>(type);
  const devices = { back: useCameraDevice('back'), front: useCameraDevice('front') };
  const otherSide = OTHER_SIDE[wantedPosition];
  // Changes sides only if the wanted camera is missing and the other exists: "front" on a phone
  // with just a back camera gives "back".
  const position = devices[wantedPosition] || !devices[otherSide] ? wantedPosition : otherSide;
  const device = devices[position];

  const [hasSearched, setHasSearched] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasSearched(true), SEARCH_TIME);
    return () => clearTimeout(timer);
  }, []);

  const [flash, setFlash] = useState<FlashMode>('off');
  const [isInitialized, setIsInitialized] = useState(false);
  // Drops to false whenever the picture stops, so `isPending` is also true while a photo is shown.
  const [isSettled, setIsSettled] = useState(false);
  const [isShooting, setIsShooting] = useState(false);

  // Kept apart from `shot`, because the cleanup below may delete only files that were taken here.
  const [oldPhoto, setOldPhoto] = useState(preview);
  const [shot, setShot] = useState<CameraPhoto>();
  const photo = shot ?? oldPhoto;
  // A ref, so that the cleanup reads the value of the moment it runs, not that of an earlier
  // render.
  const isAccepted = useRef(false);

  const isFocused = useIsFocused();
  const isInForeground = useSyncExternalStore(foreground.onChange, () => foreground.getState() === 'active');
  const isActive = Boolean(hasPermission && device && !photo && isFocused && isInForeground);

  useEffect(() => {
    if (!isActive || !isInitialized) return;
    const timer = setTimeout(() => setIsSettled(true), SETTLING_TIME);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isActive, isInitialized]);

  // The cleanup runs when the shot is rejected or the screen goes away. An accepted file stays,
  // since `onPhoto` has handed it over.
  useEffect(() => {
    if (!shot) return;
    return () => {
      if (!isAccepted.current) void deletePhotoFile(shot.path);
    };
  }, [shot]);

  async function takePhoto() {
    if (!view.current) return;
    setIsShooting(true);
    try {
      // "torch" gives "off" here; only "on" with a camera that has a flash fires it.
      const taken = await view.current.takePhoto({
        flash: flash === 'on' && device?.hasFlash ? 'on' : 'off',
      });
      setShot(taken);
      // State set after unmounting is ignored, so the cleanup above would not learn of this file.
      if (!view.current) void deletePhotoFile(taken.path); // the customer has left meanwhile
    } catch {
      if (view.current) alert.show({ title: getLocale('photo_not_saved') });
    }
    setIsShooting(false);
  }

  function rejectPhoto() {
    setShot(undefined);
    setOldPhoto(undefined);
    if (preview) onDiscardPreview?.();
  }

  // The ref is set before `onClose`, so a second press reports nothing and the cleanup spares the
  // file. `true` means that the earlier preview was accepted without a new shot.
  function acceptPhoto() {
    if (isAccepted.current) return;
    isAccepted.current = true;
    onPhoto?.(shot ?? true);
    onClose();
  }

  // Starts from the side in use, which may differ from the wanted one. The new camera has to
  // report itself initialized and settle again before a photo can be taken.
  function switchCamera() {
    const nextPosition = OTHER_SIDE[position];
    const nextDevice = devices[nextPosition];
    if (!nextDevice) return;
    setIsInitialized(false);
    setPosition(nextPosition);
    setFlash(keepFlash(flash, nextDevice));
  }

  return {
    view,
    device,
    isMissing: hasSearched && !device,
    canSwitch: Boolean(devices.back && devices.front),
    position,
    isActive,
    flash,
    changeFlash: () => device && setFlash(getNextFlash(flash, device)),
    photo,
    isPending: !isSettled || isShooting,
    canFocus: isActive && isInitialized && Boolean(device?.supportsFocus),
    reportInitialized: () => setIsInitialized(true),
    takePhoto,
    rejectPhoto,
    acceptPhoto,
    switchCamera,
  };
}
