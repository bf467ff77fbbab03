import { files } from '@platform/files';

import { logError } from './log';
import { LOG_DIRECTORY } from './logFiles';
import { removeLogFile } from './removeLogFile';

const NAME = 'cleanLogFilesDirectory';

/** Deletes every log, this session's too: the next record begins a new file. */
export async function cleanLogFilesDirectory(): Promise<true | undefined> {
  try {
    const logs = await files.list(LOG_DIRECTORY);
    await Promise.all(logs.map((log) => removeLogFile(log, NAME, 'LOG FILE DELETED')));
    return true;
  } catch (failure) {
    logError('>>> LogCleaner', NAME, failure);
    return undefined;
  }
}
