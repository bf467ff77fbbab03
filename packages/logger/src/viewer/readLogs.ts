import { readFile } from '../readFile';
import { readFilesFromLogsDir } from '../readFilesFromLogsDir';
import { splitLogToLines } from '../splitLogToLines';

/** This session, or every session that is kept. */
export type LogPeriod = 'session' | 'all';

export type ShownSection = { title?: string; data: string[] };

/** The entries of a period, newest first. What cannot be read counts as empty. */
export async function readLogs(period: LogPeriod): Promise<ShownSection[]> {
  const sections = period === 'session' ? await readSession() : await readFilesFromLogsDir();
  if (!Array.isArray(sections)) return [];
  return sections.map((section) => ({ ...section, data: section.data.filter(Boolean) }));
}

async function readSession(): Promise<ShownSection[]> {
  const text = await readFile();
  return typeof text === 'string' ? [{ data: splitLogToLines(text) }] : [];
}
