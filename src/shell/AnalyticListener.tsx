/*
 * Activates AppMetrica when it is mounted, and leaves the reporting to `VCTAppMetricaHandler`,
 * which it keeps supplied with the user's id.
 */
import { useEffect } from 'react';

import { APPMETRIKA_APIKEY, isProductionEnvironment } from '@/base/environment';
import { useAppSelector } from '@/store/useAppSelector';
import { VCTAppMetricaHandler } from '@packages/analytics/VCTAppMetricaHandler';
import { appMetrica } from '@platform/appMetrica';
import { device } from '@platform/device';

/** Starts the analytics of a session. Only a build for the real service reports what its customer does. */
export function AnalyticListener() {
  const userId = useAppSelector(({ profile }) => profile.userId);

  // Without dependencies this runs once per mount, whoever signs in later. React runs a child's
  // effects before its parent's, so those of the handler come first at mounting.
  useEffect(() => {
    appMetrica.activate({
      apiKey: APPMETRIKA_APIKEY,
      appVersion: device.appVersion,
      firstActivationAsUpdate: true,
      sessionTimeout: 120,
      locationTracking: false,
      logs: true,
      sessionsAutoTracking: true,
      crashReporting: true,
      nativeCrashReporting: true,
      statisticsSending: true,
    });
  }, []);

  return (
    <VCTAppMetricaHandler
      isProductionUser={isProductionEnvironment}
      isReleaseBuild={isProductionEnvironment}
      userId={userId}
    />
  );
}
