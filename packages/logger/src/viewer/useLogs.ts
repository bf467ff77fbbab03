/*
 * Holds the chosen period and its entries for the viewer. Nearly every action goes through show,
 * which clears the entries, does its work and then reads afresh.
 */
import { useRef, useState } from 'react';

import { copyText } from '@platform/copyText';

import { cleanDownloadsLogsDirectory } from '../cleanDownloadsLogsDirectory';
import { cleanLogFilesDirectory } from '../cleanLogFilesDirectory';
import { exportLogs } from './exportLogs';
import { readLogs } from './readLogs';
import type { LogPeriod, ShownSection } from './readLogs';

/** The entries that the viewer shows, and what can be done with them. */
export function useLogs() {
  const [period, setPeriod] = useState<LogPeriod>('session');
  const [sections, setSections] = useState<ShownSection[]>(); // absent while something is under way
  const lastRead = useRef(0);

  async function show(newPeriod: LogPeriod, workBefore?: () => Promise<unknown>) {
    // Numbers the reads, so that a slow one cannot overwrite a newer: if read 1 ends after read 2
    // began, 1 no longer equals lastRead and its result is dropped.
    const read = ++lastRead.current;
    setPeriod(newPeriod);
    setSections(undefined);
    await workBefore?.();
    const found = await readLogs(newPeriod);
    if (read === lastRead.current) setSections(found);
  }

  return {
    period,
    sections,
    showSession: () => show('session'),
    switchPeriod: () => show(period === 'session' ? 'all' : 'session'),
    // Period and entries are those of the current render, so "all" is still exported although show
    // switches to the session.
    save: () => show('session', () => exportLogs(period, sections ?? [])),
    deleteAll: () => show('session', cleanLogFilesDirectory),
    deleteSaved: () => show('session', cleanDownloadsLogsDirectory),
    // A session is copied as a bare list of entries, all logs as sections with titles.
    copy: () =>
      copyText(JSON.stringify((period === 'session' ? sections?.[0]?.data : sections) ?? [], null, 1)),
  };
}
