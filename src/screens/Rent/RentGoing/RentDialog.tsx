import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';

import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';

/** A dialog of this screen: while another screen lies above, it is out of sight. */
export function RentDialog({ visibleState, ...rest }: ComponentProps<typeof ModalWindowFrame>) {
  const isFocused = useIsFocused();
  return <ModalWindowFrame {...rest} visibleState={visibleState && isFocused} />;
}
