import { device } from '@platform/device';
import { sha256 } from '@platform/digests';
import { keyValueStorage } from '@platform/keyValueStorage';

const MINUTE = 60_000;

/** The device's own part of its id. It stays the same, also across reinstalls. */
export async function getUniqueGuid(): Promise<string> {
  // Later versions can tell by it that the application has been started here before.
  if (device.platform === 'ios') void keyValueStorage.write('HAS_LAUNCHED', 'true').catch(() => undefined);
  return device.getId();
}

/** The part that changes every minute. The server makes it too, from the same minute. */
export function generateHashDate(): string {
  const wholeSeconds = Math.floor(Date.now() / 1000) * 1000;
  return sha256(String(Math.ceil(wholeSeconds / MINUTE)));
}
