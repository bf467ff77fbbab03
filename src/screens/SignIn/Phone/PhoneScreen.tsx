/*
 * Passes the route's props unchanged to `Phone`, which renders inside `HandleScreenError`.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Phone } from './Phone';

export const PhoneScreen = (props: ScreenProps<'Phone'>) => (
  <HandleScreenError>
    <Phone {...props} />
  </HandleScreenError>
);
