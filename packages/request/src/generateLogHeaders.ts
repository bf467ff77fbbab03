import { device } from '@platform/device';

/** Who is asking: the headers by which the backend's own log tells applications and phones apart. */
export async function generateLogHeaders(projectId: string, appVersion = '', fcmToken = '') {
  return {
    'x-app-version': appVersion,
    'x-push-token': fcmToken,
    'x-project': projectId,
    'x-device-name': toHeaderText(await device.getName().catch(() => '')),
    'x-device-os-name': toHeaderText(device.systemName),
    'x-device-os-version': toHeaderText(device.systemVersion),
  };
}

// Phones are called "Айфон Анны" too. A header takes no such letter, and the whole request would fail.
const toHeaderText = (text: string) => text.replace(/[^\x20-\x7E]+/gu, encodeURIComponent);
