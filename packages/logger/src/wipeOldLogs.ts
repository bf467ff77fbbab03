/*
 * Finds the log files that are too old by the number in their names and removes them side by side.
 * Age is measured from the start of this session, so its own file has age 0 and stays.
 */
import { files } from '@platform/files';

import { cleanTempLogsDirectory } from './cleanTempLogsDirectory';
import { describeFileFailure } from './describeFileFailure';
import { logError, logSystemEvent } from './log';
import { currentTime, getSessionStart, LOG_DIRECTORY } from './logFiles';
import { removeLogFile } from './removeLogFile';

const TAG = '>>> LogCleaner';
const KEPT_FOR = 36 * 60 * 60 * 1000;

/** Deletes what older sessions left behind. It returns at once; the deletions follow. */
export function wipeOldLogs() {
  logSystemEvent(TAG, 'wipeOldLogs started', 'Log files older than 36 hours will be deleted');
  files
    .list(LOG_DIRECTORY)
    .then((logs) => logs.filter(({ name }) => currentTime - getSessionStart(name) > KEPT_FOR))
    .then((old) => Promise.all(old.map((log) => removeLogFile(log, 'wipeOldLogs', 'OLD LOG FILE DELETED'))))
    .catch((failure) => logError(TAG, 'wipeOldLogs', describeFileFailure(failure)));
  // Not awaited: it runs alongside the deletions above, in no fixed order.
  void cleanTempLogsDirectory();
}
