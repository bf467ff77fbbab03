import type { Middleware } from '@reduxjs/toolkit';

import { logoutAndClearStore } from './logoutAndClearStore';
import { countSignOut, watchSignOut } from './watchSignOut';

/**
 * Drops what an asynchronous action dispatches after a sign-out: it is about a customer who has gone, and the next one
 * may be there already. So whoever waits for an answer stores it in such an action, with the `dispatch` it is given.
 */
export const dropLateAnswers: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (logoutAndClearStore.match(action)) countSignOut();
    if (typeof action !== 'function') return next(action);

    const hasLeft = watchSignOut();
    const dispatchInTime: typeof dispatch = (late) => (hasLeft() ? late : dispatch(late));
    return next((_: unknown, ...rest: unknown[]) => action(dispatchInTime, ...rest));
  };
