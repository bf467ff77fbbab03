import { tracking } from '@platform/tracking';

/** Asks the customer once, where the system wants it. */
export async function getIsTrackingPermissionGranted() {
  const permission = await tracking.getPermission();
  return (permission === 'askable' ? await tracking.requestPermission() : permission) === 'granted';
}
