import type { Store } from '@reduxjs/toolkit';

import { initialState } from '../rootReducer';
import type { RootState } from '../RootState';
import { createStateStorage, persistedSlices } from './createStateStorage';
import type { PersistedState } from './createStateStorage';
import { stateRestored } from './restoreState';

const hasChanged = (state: RootState, since: RootState) =>
  persistedSlices.some((name) => state[name] !== since[name]);

const pickPersisted = (state: RootState) =>
  Object.fromEntries(persistedSlices.map((name) => [name, state[name]])) as PersistedState;

/** Restores the store, and from then on keeps its changes. */
export function createPersistStore(store: Store<RootState>) {
  const storage = createStateStorage();
  let isRestored = false;
  let isWriting = false;
  let written = initialState;

  async function restore() {
    const stored = await storage.read();
    const wasChanged = hasChanged(store.getState(), initialState);
    isRestored = true;
    store.dispatch(stateRestored(stored));
    if (!wasChanged) written = store.getState();

    await storage.removeLeftovers().catch(() => undefined);
    store.subscribe(write);
    await write();
  }

  /** One writing at a time, each of the newest state. The next change makes good for one that failed. */
  async function write() {
    if (isWriting) return;
    isWriting = true;
    while (hasChanged(store.getState(), written)) {
      await undefined; // what is dispatched together, such as a city and its time zone, is written together
      written = store.getState();
      await storage.write(pickPersisted(written)).catch(() => undefined);
    }
    isWriting = false;
  }

  void restore();
  return { isRestored: () => isRestored };
}
