import { useEffect, useState } from 'react';

import { SERVICES } from '@packages/identity/SERVICES';
import { device } from '@platform/device';
import { links } from '@platform/links';

import type { Project } from './EProject';
import { readVersionsMaintenance } from './readVersionsMaintenance';
import type { AppUpdateInfo } from './readVersionsMaintenance';

/** Asks the remote configuration, once, whether this version of an application has to be updated. */
export function useRemoteConfig({ project }: { project: Project }) {
  const [info, setInfo] = useState<AppUpdateInfo>();

  useEffect(() => void readVersionsMaintenance().then(setInfo), []);

  /** Opens the application's page in the store. */
  function onPressUpdate() {
    const { AppStore, GooglePlay } = SERVICES[project].storeUrl;
    links.open(device.platform === 'ios' ? AppStore : GooglePlay);
  }

  return { isFetching: !info, ...info, onPressUpdate };
}
