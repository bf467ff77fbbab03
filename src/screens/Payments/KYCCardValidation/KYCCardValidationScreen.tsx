/*
 * Puts the card binding inside HandleScreenError and hands it the screen's navigation and route
 * props unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCCardValidation } from './KYCCardValidation';

export const KYCCardValidationScreen = (props: ScreenProps<'KYCCardValidation'>) => (
  <HandleScreenError>
    <KYCCardValidation {...props} />
  </HandleScreenError>
);
