import { appMetrica } from '@platform/appMetrica';
import { md5 } from '@platform/digests';

/** Reports go out while both are true. A report made before that is lost, not kept. */
export const isReleaseBuildRef = { current: false };
export const isProductionUserRef = { current: false };

export type EventValue = string | number | boolean | null | undefined;

export type AnalyticEvent = { eventName: string; eventValues: Record<string, EventValue> };

const isGateOpen = () => isReleaseBuildRef.current && isProductionUserRef.current;

export async function trackEvent({ eventName, eventValues }: AnalyticEvent) {
  const given = Object.entries(eventValues).filter(([, value]) => value !== undefined);
  const send = isGateOpen() ? appMetrica.reportEvent : appMetrica.withholdEvent;
  send(eventName, Object.fromEntries(given));
}

export const trackUserLanguage = (device_lang: string, app_lang: string) =>
  trackEvent({ eventName: 'language', eventValues: { device_lang, app_lang } });

/** The analysts tell customers apart by a digest; the id itself stays here. */
export function trackUserId(userId: string | number | null | undefined) {
  if (isGateOpen()) appMetrica.setUserProfileID(userId ? md5(String(userId)) : null);
}
