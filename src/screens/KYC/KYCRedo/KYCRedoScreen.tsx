/*
 * Wraps KYCRedo in HandleScreenError and hands the screen's props through unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCRedo } from './KYCRedo';

export const KYCRedoScreen = (props: ScreenProps<'KYCRedo'>) => (
  <HandleScreenError>
    <KYCRedo {...props} />
  </HandleScreenError>
);
