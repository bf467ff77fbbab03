import { setModalOpened } from '@/store/appState/appStateSlice';
import type { AppDispatch, RootState } from '@/store/RootState';

/** Frees the slot for the next dialog, unless another one has taken it meanwhile. */
export const closeDialog = (name: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().appState.openedModal === name) dispatch(setModalOpened(null));
};
