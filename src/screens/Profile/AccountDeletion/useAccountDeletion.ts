/*
 * Loads how the deletion stands and keeps the name of the open sheet beside it. A press on open
 * picks the sheet from the loaded state; close clears the sheet and asks for the state again,
 * since a request may have been made meanwhile. The state is also reloaded through useOnReturn.
 */
import { useState } from 'react';

import { tellFailure } from '@/shared/tellFailure';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

import { chooseDeletionSheet } from './chooseDeletionSheet';
import type { DeletionSheetName } from './chooseDeletionSheet';
import { getDeletionState } from './getDeletionState';

export type AccountDeletion = ReturnType<typeof useAccountDeletion>;

/** How the deletion of the account stands, and which of its sheets is open. */
export function useAccountDeletion() {
  const { getLocale } = useLocale();
  const { answer: state, isPending, problem, reload } = useAnswer(getDeletionState, []);
  useOnReturn(reload);
  const [sheet, setSheet] = useState<DeletionSheetName>();

  function open() {
    APP_ANALYTIC_EVENTS.delete_data_pressed();
    // Without a state there is nothing to choose a sheet by: the press then starts a new load and
    // calls tellFailure, and no sheet opens.
    if (state) return setSheet(chooseDeletionSheet(state));
    reload();
    void tellFailure(getLocale);
  }

  function close() {
    setSheet(undefined);
    reload();
  }

  /** The last request was refused, and another one may follow. */
  const openAfterRefusal = () => state && setSheet(chooseDeletionSheet({ ...state, tickets: [] }));

  const isOffline = problem === 'offline';
  // isLoading stays false during a reload as long as an earlier state is still there.
  return { state, isOffline, isLoading: isPending && !state, sheet, open, close, openAfterRefusal };
}
