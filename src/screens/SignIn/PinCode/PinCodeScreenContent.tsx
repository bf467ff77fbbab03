import { useIsFocused } from '@react-navigation/native';

import type { ScreenProps } from '@/base/ScreenProps';
import { Loader } from '@/shared/loading/Loader';

import { PinLock } from './PinLock';

/** Out of sight it forgets what was typed: each showing gets a new lock. */
export function PinCodeScreenContent(props: ScreenProps<'PinCodeScreen'>) {
  return useIsFocused() ? <PinLock {...props} /> : <Loader />;
}
