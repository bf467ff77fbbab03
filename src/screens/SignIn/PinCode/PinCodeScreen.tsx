/*
 * Puts the lock's content inside the shared error handler and passes the screen's props on
 * unchanged.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { HandleScreenError } from '@/shared/HandleScreenError';

import { PinCodeScreenContent } from './PinCodeScreenContent';

export const PinCodeScreen = (props: ScreenProps<'PinCodeScreen'>) => (
  <HandleScreenError>
    <PinCodeScreenContent {...props} />
  </HandleScreenError>
);
