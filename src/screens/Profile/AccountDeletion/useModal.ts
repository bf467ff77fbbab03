import { useState } from 'react';

/** The two steps of a sheet: what is asked for, and its confirmation. */
export function useModal(onClose: () => void) {
  const [modalState, setModalState] = useState<'request' | 'confirm'>('request');
  const nextModalState = () => setModalState('confirm');
  const prevModalState = () => setModalState('request');
  const backButtonHandler = modalState === 'confirm' ? prevModalState : onClose;
  return { modalState, nextModalState, prevModalState, backButtonHandler };
}
