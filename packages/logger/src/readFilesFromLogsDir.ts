import { files } from '@platform/files';
import type { FolderEntry } from '@platform/files.types';

import { logError } from './log';
import { getSessionStart, LOG_DIRECTORY, toHttpDate } from './logFiles';
import { readFile } from './readFile';
import { splitLogToLines } from './splitLogToLines';

export type LogSection = { title: string; data: string[] };

/** The log of every session that is kept, in the order in which the files were read, or the failure. */
export async function readFilesFromLogsDir(): Promise<LogSection[] | Error> {
  const sections: LogSection[] = [];

  async function readSection({ name, path }: FolderEntry) {
    const text = await readFile(path);
    if (typeof text !== 'string') throw text;
    const title = `LogFile with session started at ${toHttpDate(getSessionStart(name))}`;
    sections.push({ title, data: splitLogToLines(text) });
  }

  try {
    await Promise.all((await files.list(LOG_DIRECTORY)).map(readSection));
    return sections;
  } catch (failure) {
    logError('>>> LogReader', 'readFilesFromLogsDir', failure);
    return failure as Error;
  }
}
