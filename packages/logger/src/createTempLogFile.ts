/*
 * Puts a text into the temporary log file and reports success as true, failure as undefined; it
 * does not throw.
 */
import { files } from '@platform/files';

import { getFailureText } from './getFailureText';
import { logError, logSystemEvent } from './log';
import { TEMP_LOGS_DIRECTORY, TEMP_LOGS_FILE } from './logFiles';

const TAG = '>>> TempFileHandler';

/** Writes the file that is handed to the share sheet. */
export async function createTempLogFile(text: string): Promise<true | undefined> {
  try {
    // A failure here is only logged: the write that follows decides whether the file can be made.
    await files.makeFolder(TEMP_LOGS_DIRECTORY).catch((failure) => logError(TAG, 'makeLogsDir', failure));
    await files.write(TEMP_LOGS_FILE, text);
    logSystemEvent(TAG, 'createTempLogFile', `created temp file ${TEMP_LOGS_FILE}`);
    return true;
  } catch (failure) {
    logError(TAG, 'createTempLogFile', getFailureText(failure));
    return undefined;
  }
}
