/*
 * Runs the logger and reads back what reaches the session's file and the log folders. Writing goes
 * on after a log call has returned, so the tests poll the file for an expected text before they
 * compare. They share one session file, which is why entries are picked out by their tag.
 */
import { files } from '@platform/files';

import { getFilesFromLogsDir } from './getFilesFromLogsDir';
import { logError, logInfo, logRequest, logResponseError } from './index';
import { CURRENT_LOG_FILE_PATH, currentTime, DOWNLOADS_LOGS_DIRECTORY, LOG_DIRECTORY } from './logFiles';
import { readFilesFromLogsDir } from './readFilesFromLogsDir';
import { saveCurrentSessionLog } from './saveCurrentSessionLog';
import { splitLogToLines } from './splitLogToLines';
import { wipeOldLogs } from './wipeOldLogs';

const HOUR = 3_600_000;

/** The entries of this session, newest first, once everything is written. */
async function readEntries(isComplete: (text: string) => boolean): Promise<string[]> {
  // Looks again every 10 ms with no limit of its own, so a text that never comes ends in the
  // test's timeout. A file that cannot be read yet counts as empty.
  for (;;) {
    const text = await files.readText(CURRENT_LOG_FILE_PATH).catch(() => '');
    if (isComplete(text)) return splitLogToLines(text);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

test('writes what matters, in order, with its level before it', async () => {
  logInfo('>>> Test', 'first', 'dropped');
  logRequest('>>> Test', 'https://a.example/x?token=secret', { body: '{"code":"4711"}' });
  logResponseError('>>> Test', 'second', undefined, new Error('lost'));
  logError('>>> Test', 'last');

  const entries = await readEntries((text) => text.includes('last'));
  // Newest first, hence the names in reverse order of the calls.
  const [last, second, first] = entries.filter((entry) => entry.includes('>>> Test'));
  // The entry ends in a comma because splitLogToLines cuts off the closing endLine member and
  // trims the line break before it.
  expect(last).toMatch(/ERROR.*\n {2}"ComponentTag": ">>> Test",\n {2}"methodName": "last",$/);
  expect(second).toMatch(/RESPONSE_ERROR[^]*"error": "lost",$/);
  expect(first).toMatch(/^[\d-]+T[\d:.]+Z.*REQUEST[^]*\?token=\*\*\*"/);
  expect(first).not.toMatch(/secret|4711|dropped/);
});

test('a payload without a text does not stop the work that logs it', () => {
  const loop: Record<string, unknown> = {};
  // JSON.stringify throws on an object that contains itself.
  loop.self = loop;
  expect(() => logError('>>> Test', 'loop', loop)).not.toThrow();
});

test('keeps the logs of 36 hours', async () => {
  const logOf = (age: number) => `${LOG_DIRECTORY}/Log_${currentTime - age}.txt`;
  // An age of exactly 36 hours is kept, one millisecond more is not. notes.txt has no digits, so
  // its session start is 0 and it counts as very old.
  const [kept, old, foreign] = [logOf(36 * HOUR), logOf(36 * HOUR + 1), `${LOG_DIRECTORY}/notes.txt`];
  for (const path of [kept, old, foreign]) await files.write(path, 'x');

  wipeOldLogs();
  // wipeOldLogs returns no promise. A file's name is logged after its removal, so the test waits
  // for both names.
  await readEntries((text) => text.includes('notes.txt') && text.includes(old.split('/').pop()!));
  const paths = (await files.list(LOG_DIRECTORY)).map(({ path }) => path);
  expect(paths.sort()).toEqual([kept, CURRENT_LOG_FILE_PATH].sort());
});

test('reads and saves what is kept', async () => {
  // The empty string is what stands after the last record; it is still there at this level, and
  // readLogs filters it out later.
  expect(await readFilesFromLogsDir()).toContainEqual({
    title: `LogFile with session started at ${new Date(currentTime).toUTCString()}`,
    data: expect.arrayContaining(['']),
  });
  expect(await getFilesFromLogsDir()).toContainEqual(
    expect.objectContaining({ filepath: CURRENT_LOG_FILE_PATH, mimetype: 'text/plain' }),
  );

  expect(await saveCurrentSessionLog()).toBe(true);
  const [folder] = await files.list(DOWNLOADS_LOGS_DIRECTORY);
  // The ten digits are year and time: 2026 and 165336 in "Thu17Dec2026165336GMT".
  expect(folder.name).toMatch(/^[A-Z][a-z]{2}\d{2}[A-Z][a-z]{2}\d{10}GMT$/);
  expect((await files.list(folder.path)).map(({ name }) => name)).toEqual([`Log_${currentTime}`]);
});
