import type { Middleware } from '@reduxjs/toolkit';

import { logoutAndClearStore } from './logoutAndClearStore';

/**
 * Drops what an asynchronous action dispatches after a sign-out: it is about a customer who has gone, and the next one
 * may be there already. So whoever waits for an answer stores it in such an action, with the `dispatch` it is given.
 */
export const dropLateAnswers: Middleware = ({ dispatch }) => {
  let signOuts = 0; // tokens tell no customers apart: they change while somebody is signed in
  return (next) => (action) => {
    if (logoutAndClearStore.match(action)) signOuts += 1;
    if (typeof action !== 'function') return next(action);

    const signOutsBefore = signOuts;
    const dispatchInTime: typeof dispatch = (late) => (signOuts === signOutsBefore ? dispatch(late) : late);
    return next((_: unknown, ...rest: unknown[]) => action(dispatchInTime, ...rest));
  };
};
