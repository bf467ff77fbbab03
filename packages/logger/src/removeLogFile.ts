/*
 * Removes one listed file and logs the outcome under the caller's method name. A failed removal is
 * not thrown on, so it does not break off a Promise.all over many files, as in wipeOldLogs.
 */
import { files } from '@platform/files';
import type { FolderEntry } from '@platform/files.types';

import { getFailureText } from './getFailureText';
import { logError, logSystemEvent } from './log';
import { getSessionStart, toHttpDate } from './logFiles';

export async function removeLogFile({ name, path }: FolderEntry, methodName: string, what: string) {
  try {
    await files.remove(path);
    const start = toHttpDate(getSessionStart(name));
    logSystemEvent('>>> LogCleaner', methodName, `${what}' ${name} with session started at ${start}`);
  } catch (failure) {
    logError('>>> LogCleaner', methodName, getFailureText(failure));
  }
}
