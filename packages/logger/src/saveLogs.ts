/*
 * Lists the kept logs and copies them side by side into one new folder.
 */
import { files } from '@platform/files';

import { getFilesFromLogsDir } from './getFilesFromLogsDir';
import { logError, logSystemEvent } from './log';
import { makeSavedFolder } from './makeSavedFolder';

/** Copies every log that is kept to the phone's downloads, and tells whether that worked. */
export async function saveLogs(): Promise<boolean> {
  try {
    const logs = await getFilesFromLogsDir();
    // The listing may return its failure as a value; thrown here, it ends in the same catch as a
    // failed copy.
    if (!Array.isArray(logs)) throw logs;

    const folder = await makeSavedFolder();
    // The first failed copy rejects the whole, but copies already begun run on, so false can still
    // leave some files saved.
    await Promise.all(
      logs.map(async ({ filename, filepath }) => {
        await files.copy(filepath, `${folder}/${filename}`);
        logSystemEvent('>>> LogSaver', 'saveLogs', `saved file ${folder}/${filename}`);
      }),
    );
    return true;
  } catch (failure) {
    logError('>>> LogSaver', 'saveLogs', failure);
    return false;
  }
}
