import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { isLocked } from '@/session/isLocked';
import { useIsLocked } from '@/session/useIsLocked';
import { setModalOpened } from '@/store/appState/appStateSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { afterInteractions } from '@platform/afterInteractions';

import { chooseDialog } from './chooseDialog';

/** Long enough for a screen's own dialog, which has waited for the slot, to take it first. */
const OPENING_DELAY = 500;

/** Keeps the dialog slot as `chooseDialog` wants it, and gives the name of the dialog that may be seen. */
export function useOpenDialog(): string | null {
  const store = useStore<RootState>();
  const locked = useIsLocked();
  const openedModal = useAppSelector(({ appState }) => appState.openedModal);
  const chosen = useAppSelector((state) => chooseDialog(state, locked));
  const hasToChange = chosen !== openedModal;
  const delay = chosen ? OPENING_DELAY : 0;

  useEffect(() => {
    if (!hasToChange) return;
    const check = () => store.dispatch(setModalOpened(chooseDialog(store.getState(), isLocked())));
    return afterInteractions(check, delay);
  }, [store, hasToChange, openedModal, delay]);

  return hasToChange ? null : openedModal;
}
