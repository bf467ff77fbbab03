/*
 * Carries what the application knows of its build, service and user from React's props into the
 * module that sends the reports.
 */
import { useEffect } from 'react';

import { getIsTrackingPermissionGranted } from './getIsTrackingPermissionGranted';
import { isProductionUserRef, isReleaseBuildRef, trackUserId } from './trackEvent';

type VCTAppMetricaHandlerProps = {
  isProductionUser: boolean;
  isReleaseBuild: boolean;
  userId: string | number | null | undefined;
};

/** Opens the gate for reports and tells whose they are. Draws nothing. */
export function VCTAppMetricaHandler({
  isProductionUser,
  isReleaseBuild,
  userId,
}: VCTAppMetricaHandlerProps) {
  // Effects run in the order they are written, so the gate is set before trackUserId runs for a
  // user who arrives in the same render.
  useEffect(() => {
    isReleaseBuildRef.current = isReleaseBuild;
    isProductionUserRef.current = isProductionUser;
  }, [isReleaseBuild, isProductionUser]);

  useEffect(() => trackUserId(userId), [userId]);

  // An effect may return only a function for cleaning up, so the promise is dropped.
  useEffect(() => void getIsTrackingPermissionGranted(), []);

  return null;
}
