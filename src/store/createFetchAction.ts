import type { UnknownAction } from '@reduxjs/toolkit';

import { createAppAsyncThunk } from './createAppAsyncThunk';

/** Makes an action that loads something into the store. An answer that a newer one has overtaken is dropped. */
export function createFetchAction<Given>(
  typePrefix: string,
  ask: () => Promise<Given>,
  keep: (answer: Given) => UnknownAction,
) {
  let lastAsked = 0;
  let lastKept = 0;
  return createAppAsyncThunk(typePrefix, async (_: void, { dispatch }) => {
    const turn = ++lastAsked;
    const answer = await ask();
    if (turn < lastKept) return;
    lastKept = turn;
    dispatch(keep(answer));
  });
}
