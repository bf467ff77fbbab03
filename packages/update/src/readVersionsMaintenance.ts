import { device } from '@platform/device';
import { remoteConfig } from '@platform/remoteConfig';

import type { AppUpdateLocalesInfo, AppUpdateVersionInfo } from './appUpdate.types';
import { isNewerVersion } from './isNewerVersion';

type VersionsMaintenance = { versions: AppUpdateVersionInfo[]; locales?: AppUpdateLocalesInfo };

export type AppUpdateInfo = {
  appUpdateVersionInfo?: AppUpdateVersionInfo;
  appUpdateLocalesInfo?: AppUpdateLocalesInfo;
};

const KEY = device.platform === 'ios' ? 'IosVersionsMaintenance' : 'AndroidVersionsMaintenance';

/** What the service says about the first version that is newer than this one. */
export async function readVersionsMaintenance(): Promise<AppUpdateInfo> {
  try {
    await remoteConfig.setMinimumFetchInterval(60_000);
    await remoteConfig.fetchAndActivate();
    const { versions, locales } = JSON.parse(remoteConfig.getText(KEY)) as VersionsMaintenance;
    return {
      appUpdateVersionInfo: versions.find(({ versionName }) =>
        isNewerVersion(versionName, device.appVersion),
      ),
      appUpdateLocalesInfo: locales,
    };
  } catch {
    return {}; // nobody is kept from the application because the service has nothing to say
  }
}
