import type { RootState } from '@/store/RootState';

import { dialogRules } from './dialogRules';

/**
 * What the dialog slot should hold. An open dialog stays: a screen's own always, one of ours while there is a
 * reason for it. A free slot goes to the first that is due, once no offer of a newer version covers it.
 */
export function chooseDialog(state: RootState, isLocked: boolean): string | null {
  const { openedModal, isMinorUpdateNeeded } = state.appState;
  const mayOpen = state.auth.isAuthorized && !isLocked;
  const due = mayOpen ? dialogRules.filter((rule) => rule.isDue(state)).map(({ name }) => name) : [];

  if (!openedModal) return isMinorUpdateNeeded ? null : (due[0] ?? null);
  const isOurs = dialogRules.some(({ name }) => name === openedModal);
  return isOurs && !due.includes(openedModal) ? null : openedModal;
}
