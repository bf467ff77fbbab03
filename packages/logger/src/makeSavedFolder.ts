import { files } from '@platform/files';

import { logError } from './log';
import { DOWNLOADS_LOGS_DIRECTORY, toHttpDate } from './logFiles';

/** A folder of the phone's downloads for what is saved now, named like "Thu17Dec2026165336GMT". */
export async function makeSavedFolder(): Promise<string> {
  const stamp = toHttpDate(Date.now()).replace(/[^A-Za-z0-9]/g, '');
  const folder = `${DOWNLOADS_LOGS_DIRECTORY}/${stamp}`;
  await files.makeFolder(folder).catch((failure) => logError('>>> LogSaver', 'makeLogsDir', failure));
  return folder;
}
