/*
 * Wraps KYCWait in HandleScreenError and hands the screen's props through unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCWait } from './KYCWait';

export const KYCWaitScreen = (props: ScreenProps<'KYCWait'>) => (
  <HandleScreenError>
    <KYCWait {...props} />
  </HandleScreenError>
);
