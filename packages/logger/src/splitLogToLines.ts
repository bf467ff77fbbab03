const END_OF_RECORD = '  "endLine": "1"\n}';

/** The entries of a log file, newest first. The first is what stands after the last record: mostly nothing. */
export const splitLogToLines = (text: string): string[] =>
  text
    .split(END_OF_RECORD)
    .map((entry) => entry.trim())
    .reverse();
