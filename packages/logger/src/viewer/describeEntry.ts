import { LOG_COLORS } from './LOG_COLORS';

export type EntryDescription = {
  color: string;
  /** The request's address, or the name of the operation that wrote the entry. */
  title: string;
  responseStatus?: string;
  /** Errors are open from the start. */
  isErrorLog: boolean;
};

const COLORS: Record<string, string> = {
  INFO: LOG_COLORS.TRANSPARENT_GREY,
  DEBUG: LOG_COLORS.GREY,
  ERROR: LOG_COLORS.RED,
  REQUEST: LOG_COLORS.GREEN,
  RESPONSE: LOG_COLORS.VELMORA_BLUE,
  RESPONSE_ERROR: LOG_COLORS.DARK_RED,
  SYSTEM_EVENT: LOG_COLORS.INDIGO,
};

/** What the viewer makes of an entry: "time | LEVEL | { …, "methodName": "https://…", … ". */
export function describeEntry(entry: string): EntryDescription {
  const level = entry.match(/[A-Z_]{4,}/)?.[0] ?? '';
  const title = entry.match(/"methodName": "(?:\w+:\/\/)?([^"]*)"/)?.[1] ?? '';
  if (level === 'RESPONSE_STATUS') return describeStatus(entry, title);
  return { color: COLORS[level] ?? LOG_COLORS.MAIN_DARK, title, isErrorLog: level.endsWith('ERROR') };
}

function describeStatus(entry: string, address: string): EntryDescription {
  const responseStatus = entry.match(/"status": (\d+)/)?.[1];
  const isGood = Number(responseStatus) >= 200 && Number(responseStatus) <= 300;
  const lastParts = address.split('/').slice(isGood ? -2 : -3);
  return {
    color: isGood ? LOG_COLORS.ORANGE : LOG_COLORS.RED,
    title: `/${lastParts.join('/')}`,
    responseStatus,
    isErrorLog: false,
  };
}
