import type { UnknownAction } from '@reduxjs/toolkit';

import { createAppAsyncThunk } from './createAppAsyncThunk';

/**
 * Makes the action that loads what a dialog shows. An answer is dropped when a newer question has been
 * answered before it, or when the customer has signed out meanwhile.
 */
export function createDialogFetch<Given>(
  typePrefix: string,
  ask: () => Promise<Given>,
  keep: (answer: Given) => UnknownAction,
) {
  let lastAsked = 0;
  let lastKept = 0;
  return createAppAsyncThunk(typePrefix, async (_: void, { dispatch, getState }) => {
    const turn = ++lastAsked;
    const answer = await ask();
    if (turn < lastKept || !getState().auth.isAuthorized) return;
    lastKept = turn;
    dispatch(keep(answer));
  });
}
