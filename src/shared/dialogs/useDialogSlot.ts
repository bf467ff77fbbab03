import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { setModalOpened } from '@/store/appState/appStateSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { randomId } from '@platform/randomId';

import { useIsInSight } from './useIsInSight';

/**
 * The application shows one dialog at a time: the one whose name stands in `appState.openedModal`, the slot. Tells
 * whether a dialog that `isWanted` may be seen. It takes the slot when that is free, waits for it otherwise, and gives
 * it back afterwards, also while another screen lies above its own. The name is read once; only flows that keep the slot
 * over several dialogs need one.
 */
export function useDialogSlot(isWanted: boolean, modalName?: string): boolean {
  const visible = useIsInSight() && isWanted;
  const store = useStore<RootState>();
  const [name] = useState(() => modalName || `UNKNOWN_${randomId()}`);
  const hasTakenSlot = useRef(name.startsWith('UNKNOWN_')); // no flow writes such a name
  const openedModal = useAppSelector((state) => state.appState.openedModal);

  useEffect(() => {
    // Of several dialogs that wait, the first one takes the slot: the others see that here.
    const { openedModal: holder } = store.getState().appState;
    if (!holder && visible) {
      hasTakenSlot.current = true;
      store.dispatch(setModalOpened(name));
    } else if (holder === name && !visible) {
      store.dispatch(setModalOpened(null));
    }
  }, [store, name, visible, openedModal]);

  useEffect(
    () => () => {
      // Whoever wrote the name into the slot frees it. A flow does that itself, after its last dialog.
      const isHolder = store.getState().appState.openedModal === name;
      if (isHolder && hasTakenSlot.current) store.dispatch(setModalOpened(null));
    },
    [store, name],
  );

  return visible && openedModal === name;
}
