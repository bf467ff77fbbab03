import { Platform } from 'react-native';
import type { DeviceFilter } from 'react-native-vision-camera';

import type { CameraPosition } from './Camera.types';

/**
 * The lens that shows things as the eye does. On recent iPhones it sees nothing sharp at the distance from which a
 * document fills the picture: joined with the widest lens, it leaves that to the other.
 */
export const getLens = (position: CameraPosition): DeviceFilter => ({
  physicalDevices:
    Platform.OS === 'ios' && position === 'back' ? ['ultra-wide-angle', 'wide-angle'] : ['wide-angle'],
});
