/*
 * Lists the kept log files in the shape of named attachments, with the session's start in the
 * visible name.
 */
import { files } from '@platform/files';

import { logError } from './log';
import { getSessionStart, LOG_DIRECTORY, toHttpDate } from './logFiles';

export type LogFile = { name: string; filename: string; filepath: string; mimetype: 'text/plain' };

/** The logs that are kept, or the failure. */
export async function getFilesFromLogsDir(): Promise<LogFile[] | Error> {
  try {
    return (await files.list(LOG_DIRECTORY)).map(({ name, path }) => ({
      name: `Logs_${toHttpDate(getSessionStart(name))}`,
      filename: name,
      filepath: path,
      mimetype: 'text/plain',
    }));
  } catch (failure) {
    logError('>>> LogReader', 'getFilesFromLogsDir', failure);
    // Returned and not thrown, so callers have to tell an `Error` from a list.
    return failure as Error;
  }
}
