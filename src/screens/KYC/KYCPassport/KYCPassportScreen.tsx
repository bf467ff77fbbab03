/*
 * Wraps KYCPassport in HandleScreenError and hands the screen's props through unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCPassport } from './KYCPassport';

export const KYCPassportScreen = (props: ScreenProps<'KYCPassport'>) => (
  <HandleScreenError>
    <KYCPassport {...props} />
  </HandleScreenError>
);
