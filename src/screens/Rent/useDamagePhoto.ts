import { useNavigation } from '@react-navigation/native';

import { emptyFunction } from '@/base/emptyFunctions';
import { useLocale } from '@packages/localisation';
import { logError } from '@packages/logger';
import { files } from '@platform/files';
import type { PhotoFile } from '@platform/photo.types';
import { resizePhoto } from '@platform/resizePhoto';
import { toast } from '@platform/toast';

const MAX_WIDTH = 1920;
const MAX_HEIGHT = 1080;

/** Opens the camera. The photo comes once it is small enough to be sent, unless the customer has left by then. */
export function useDamagePhoto() {
  const navigation = useNavigation();
  const { getLocale } = useLocale();

  async function keep(shotPath: string, onPhoto: (photo: PhotoFile) => void) {
    try {
      const photo = await resizePhoto(shotPath, MAX_WIDTH, MAX_HEIGHT);
      if (navigation.isFocused()) onPhoto(photo);
    } catch (failure) {
      logError('useDamagePhoto', 'keep', failure);
      toast.show(getLocale('photo_not_saved'));
    }
    await files.remove(shotPath).catch(emptyFunction);
  }

  return (onPhoto: (photo: PhotoFile) => void) =>
    navigation.navigate('Camera', {
      title: getLocale('take_car_damage_photo'),
      showSwitchButton: false,
      onPhoto: (shot) => shot !== true && void keep(shot.path, onPhoto),
    });
}
