import type { ReactNode } from 'react';

import { DialogFrame } from './DialogFrame';
import { ExtendedModal } from './ExtendedModal';

type ModalWindowFrameProps = {
  /** Its name in the dialog slot; see `useDialogSlot`. */
  modalName?: string;
  visibleState?: boolean;
  /** The whole card, with its own buttons. */
  modalWindow: ReactNode;
  modalClose?: () => void;
};

/** A dialog whose card is the caller's. */
export const ModalWindowFrame = ({
  modalName,
  visibleState,
  modalWindow,
  modalClose,
}: ModalWindowFrameProps) => (
  <ExtendedModal
    modalName={modalName}
    visible={visibleState}
    animationType="fade"
    onRequestClose={modalClose}
  >
    <DialogFrame>{modalWindow}</DialogFrame>
  </ExtendedModal>
);
