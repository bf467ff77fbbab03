/*
 * Hands the logs of a period out of the app, in a way that depends on the platform.
 */
import { IS_IOS } from '@packages/scaling';
import { share } from '@platform/share';

import { askAndroidPermission } from '../askAndroidPermission';
import { createTempLogFile } from '../createTempLogFile';
import { logError } from '../log';
import { CURRENT_LOG_FILE_PATH, TEMP_LOGS_FILE } from '../logFiles';
import { saveCurrentSessionLog } from '../saveCurrentSessionLog';
import { saveLogs } from '../saveLogs';
import type { LogPeriod, ShownSection } from './readLogs';

/** Android keeps a copy among the downloads, iOS offers the file to other applications. */
export async function exportLogs(period: LogPeriod, sections: ShownSection[]) {
  if (!IS_IOS) {
    // saveCurrentSessionLog asks for the permission itself; saveLogs does not, which is why the
    // request stands before it.
    if (period === 'session') return saveCurrentSessionLog();
    await askAndroidPermission();
    return saveLogs();
  }

  try {
    // The await lets the catch below see a failed share.
    if (period === 'session') return await share.file(CURRENT_LOG_FILE_PATH);
    // Several sessions are joined into one JSON text, which must be written before it can be
    // shared.
    await createTempLogFile(JSON.stringify(sections, null, 2));
    await share.file(TEMP_LOGS_FILE);
  } catch (failure) {
    logError('>>> LogModal', 'exportLogs', failure);
  }
}
