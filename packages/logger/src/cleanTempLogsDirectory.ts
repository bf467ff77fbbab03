/*
 * Passes `removeLogFolder` the folder that `createTempLogFile` fills, under the same log tag.
 */
import { TEMP_LOGS_DIRECTORY } from './logFiles';
import { removeLogFolder } from './removeLogFolder';

export const cleanTempLogsDirectory = () =>
  removeLogFolder(TEMP_LOGS_DIRECTORY, '>>> TempFileHandler', 'cleanTempLogsDirectory');
