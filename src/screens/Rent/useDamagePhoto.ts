import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { emptyFunction } from '@/base/emptyFunctions';
import { useLocale } from '@packages/localisation';
import { logError } from '@packages/logger';
import { files } from '@platform/files';
import type { PhotoFile } from '@platform/photo.types';
import { resizePhoto } from '@platform/resizePhoto';
import { toast } from '@platform/toast';

const MAX_WIDTH = 1920;
const MAX_HEIGHT = 1080;

/**
 * Opens the camera. The photo comes once it is small enough to be sent: on a slow phone the customer may have gone on by
 * then. `isPreparing` tells that one is still to come.
 */
export function useDamagePhoto() {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const [awaitedCount, setAwaitedCount] = useState(0);

  async function keep(shotPath: string, onPhoto: (photo: PhotoFile) => void) {
    setAwaitedCount((count) => count + 1);
    try {
      onPhoto(await resizePhoto(shotPath, MAX_WIDTH, MAX_HEIGHT));
    } catch (failure) {
      logError('useDamagePhoto', 'keep', failure);
      toast.show(getLocale('photo_not_saved'));
    }
    setAwaitedCount((count) => count - 1);
    await files.remove(shotPath).catch(emptyFunction);
  }

  const takePhoto = (onPhoto: (photo: PhotoFile) => void) =>
    navigation.navigate('Camera', {
      title: getLocale('take_car_damage_photo'),
      showSwitchButton: false,
      onPhoto: (shot) => shot !== true && void keep(shot.path, onPhoto),
    });
  return { takePhoto, isPreparing: awaitedCount > 0 };
}
