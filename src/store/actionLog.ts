/* oxlint-disable no-console -- it writes for the developer's console only */
import { isAction } from '@reduxjs/toolkit';
import type { Middleware, UnknownAction } from '@reduxjs/toolkit';

import { maskSecrets } from '@packages/logger';

import { pinCodeInitActions } from './appState/appStateSlice';
import { setPinCode } from './auth/authSlice';

type Slices = Record<string, Record<string, unknown>>;

/** Shows every action with what it changed. */
export const actionLog: Middleware = (store) => (next) => (action) => {
  // Taken before `next`, because the reducers run inside it. They replace changed objects rather
  // than editing them, so this reference still shows the old values afterwards.
  const before: Slices = store.getState();
  const startedAt = performance.now();
  const result = next(action);
  // Whatever has no string `type` is passed on unlogged.
  if (!isAction(action)) return result;

  // The time covers everything behind `next`: the reducers and the subscribers they wake.
  console.groupCollapsed(`${action.type} (${(performance.now() - startedAt).toFixed(1)} ms)`);
  console.log('payload', isAboutPin(action) ? '***' : maskSecrets((action as UnknownAction).payload));
  console.log('changes', getChanges(before, store.getState()));
  console.groupEnd();
  return result;
};

const isAboutPin = (action: unknown) =>
  setPinCode.match(action) || pinCodeInitActions.setPinFirstStep.match(action);

/** "auth.isAuthorized" → [false, true] */
function getChanges(before: Slices, after: Slices) {
  const changes: Record<string, unknown> = {};
  for (const [slice, fields] of Object.entries(after)) {
    for (const [field, value] of Object.entries(fields)) {
      // Comparing references is enough, since a changed field gets a new value or object.
      if (value === before[slice][field]) continue;
      // The prefix covers both `auth.pinCode` and `appState.pinCodeInit`, which holds the first
      // PIN entry.
      const isPin = field.startsWith('pinCode');
      changes[`${slice}.${field}`] = isPin ? '***' : maskSecrets({ [field]: [before[slice][field], value] });
    }
  }
  return changes;
}
