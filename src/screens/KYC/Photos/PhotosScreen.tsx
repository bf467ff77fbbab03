/*
 * Passes the route's props on to the photo page, inside HandleScreenError.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Photos } from './Photos';

export const PhotosScreen = (props: ScreenProps<'Photos'>) => (
  <HandleScreenError>
    <Photos {...props} />
  </HandleScreenError>
);
