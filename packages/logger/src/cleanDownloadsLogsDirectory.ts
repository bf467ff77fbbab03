import { DOWNLOADS_LOGS_DIRECTORY } from './logFiles';
import { removeLogFolder } from './removeLogFolder';

/** Deletes everything that was ever saved to the phone's downloads. */
export const cleanDownloadsLogsDirectory = () =>
  removeLogFolder(DOWNLOADS_LOGS_DIRECTORY, '>>> LogCleaner', 'cleanDownloadsLogsDirectory');
