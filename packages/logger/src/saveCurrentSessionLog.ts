/*
 * Copies the running session's file into a newly named folder; a failure on the way is logged and
 * returned.
 */
import { files } from '@platform/files';

import { askAndroidPermission } from './askAndroidPermission';
import { logError, logSystemEvent } from './log';
import { CURRENT_LOG_FILE_PATH, LOG_FILE_NAME } from './logFiles';
import { makeSavedFolder } from './makeSavedFolder';

/** Copies this session's log to the phone's downloads. Gives true, or the failure. */
export async function saveCurrentSessionLog(): Promise<true | Error> {
  try {
    // Comes first, since both the folder and the copy are written to the downloads.
    await askAndroidPermission();
    // makeSavedFolder gives a path even when making the folder failed, having logged that itself.
    const copy = `${await makeSavedFolder()}/${LOG_FILE_NAME}`;
    await files.copy(CURRENT_LOG_FILE_PATH, copy);
    logSystemEvent('>>> LogSaver', 'saveCurrentSessionLog', `saved file ${copy}`);
    return true;
  } catch (failure) {
    logError('>>> LogSaver', 'saveCurrentSessionLog', failure);
    return failure as Error;
  }
}
