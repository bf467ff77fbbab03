import { files } from '@platform/files';

import { CURRENT_LOG_FILE_PATH, LOG_DIRECTORY } from './logFiles';

/** In rising order: what stands above "error" is dropped. */
export const LOG_LEVELS_NAMES = {
  info: 'info',
  debug: 'debug',
  warn: 'warn',
  error: 'error',
  request: 'request',
  response_status: 'response_status',
  response: 'response',
  response_error: 'response_error',
  system_event: 'system_event',
} as const;

export type LogLevel = keyof typeof LOG_LEVELS_NAMES;

const LEVELS = Object.values(LOG_LEVELS_NAMES);
const isWritten = (level: LogLevel) => LEVELS.indexOf(level) >= LEVELS.indexOf('error');

// Each entry waits for the one before it, so that the file keeps the order of the calls.
let lastWrite = files.makeFolder(LOG_DIRECTORY).catch(() => undefined);

/** Ends when all that was logged until now is in the file. */
export const untilWritten = () => lastWrite;

function write(level: LogLevel, text: string) {
  if (!isWritten(level)) return;
  const entry = `${new Date().toISOString()} | ${level.toUpperCase()} | ${text}\n`;
  lastWrite = lastWrite.then(() => files.append(CURRENT_LOG_FILE_PATH, entry)).catch(() => undefined);
  printForDeveloper(level, entry);
}

function printForDeveloper(level: LogLevel, entry: string) {
  if (process.env.NODE_ENV !== 'development') return;
  const colour = level === 'error' || level === 'response_error' ? '\u001B[31m' : '\u001B[36m';
  // oxlint-disable-next-line no-console
  setTimeout(() => console.log(`${colour}${entry}\u001B[0m`)); // after the press that caused it
}

/** The log itself, an operation for each level. */
export const createLog = Object.fromEntries(
  LEVELS.map((level) => [level, (text: string) => write(level, text)]),
) as Record<LogLevel, (text: string) => void>;
