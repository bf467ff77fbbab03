/*
 * Wraps the camera in the screen's error handler and passes the route props on unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Camera } from './Camera';

export const CameraScreen = (props: ScreenProps<'Camera'>) => (
  <HandleScreenError>
    <Camera {...props} />
  </HandleScreenError>
);
