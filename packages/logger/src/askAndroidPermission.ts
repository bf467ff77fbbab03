import { storagePermission } from '@platform/storagePermission';

import { logError } from './log';

/** Older Android versions let nobody write to the downloads unasked. Saving goes on whatever the answer. */
export async function askAndroidPermission() {
  try {
    if (await storagePermission.isGranted()) return;
    await storagePermission.request({
      title: '',
      message: '',
      buttonNeutral: 'Ask Me Later',
      buttonNegative: 'Cancel',
      buttonPositive: 'OK',
    });
  } catch (failure) {
    logError('>>> Permission', 'askAndroidPermission', failure);
  }
}
