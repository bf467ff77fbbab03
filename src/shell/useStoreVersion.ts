/*
 * Puts the application's own version, its store page and, on Android, its package name into the
 * state first, so that they are there even if the lookup fails. Then it asks for the latest
 * version and marks an update as needed or not.
 */
import { useEffect } from 'react';

import {
  currentVersionChanged,
  packageNameChanged,
  setMinorUpdateNeeded,
  setUpdateNotNeeded,
  storeUrlChanged,
} from '@/store/appState/appStateSlice';
import { store } from '@/store/store';
import { isNewerVersion } from '@packages/update';
import { afterInteractions } from '@platform/afterInteractions';
import { device } from '@platform/device';
import { storeVersion } from '@platform/storeVersion';

const DELAY = 1500;

/** Finds out, once the start is over, whether the store has a newer version. */
export function useStoreVersion() {
  useEffect(() => afterInteractions(() => void checkVersion(), DELAY), []);
}

async function checkVersion() {
  store.dispatch(currentVersionChanged(device.appVersion));
  if (device.platform === 'android') store.dispatch(packageNameChanged(device.packageName));
  store.dispatch(storeUrlChanged(storeVersion.getPage() ?? ''));

  // A failed lookup counts as no answer, and leaves the earlier mark as it was.
  const latest = await storeVersion.getLatest().catch(() => undefined);
  if (!latest) return;
  const isNeeded = isNewerVersion(latest, device.appVersion);
  store.dispatch(isNeeded ? setMinorUpdateNeeded() : setUpdateNotNeeded());
}
