import type { AppDispatch } from '@/store/RootState';

import { closeDialog } from './closeDialog';
import { dialogRules } from './dialogRules';

/** Closes a dialog without an answer. It comes back when the backend next reports a reason for it. */
export const putAsideDialog = (name: string) => (dispatch: AppDispatch) => {
  dialogRules.find((rule) => rule.name === name)?.forget.forEach(dispatch);
  dispatch(closeDialog(name));
};
