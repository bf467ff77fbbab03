/*
 * Wraps KYCSuccess in HandleScreenError and hands the screen's props through unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCSuccess } from './KYCSuccess';

export const KYCSuccessScreen = (props: ScreenProps<'KYCSuccess'>) => (
  <HandleScreenError>
    <KYCSuccess {...props} />
  </HandleScreenError>
);
