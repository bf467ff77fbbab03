/*
 * Reads a log file, by default this session's, and returns a failure as a value, so callers have
 * to check the type.
 */
import { files } from '@platform/files';

import { untilWritten } from './createLog';
import { describeFileFailure } from './describeFileFailure';
import { logError } from './log';
import { CURRENT_LOG_FILE_PATH } from './logFiles';

/** The file's text, or the failure. */
export async function readFile(path = CURRENT_LOG_FILE_PATH): Promise<string | Error> {
  try {
    await untilWritten();
    // The await keeps a rejected read inside this try; a bare return would hand it to the caller.
    return await files.readText(path);
  } catch (failure) {
    logError('>>> LogReader', 'readFile', describeFileFailure(failure));
    return failure as Error;
  }
}
