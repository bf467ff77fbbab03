/*
 * Wraps Home in HandleScreenError and passes the screen's props on unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Home } from './Home';

export const HomeScreen = (props: ScreenProps<'Home'>) => (
  <HandleScreenError>
    <Home {...props} />
  </HandleScreenError>
);
