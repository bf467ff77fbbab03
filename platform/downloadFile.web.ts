/*
 * Fetches the address within a time limit and stores the blob only after a successful status, so a
 * refusal writes nothing.
 */
import type { DownloadFile } from './downloadFile.types';
import { files } from './files.web';
import { timeLimit } from './timeLimit';

export const downloadFile: DownloadFile = async (address, path) => {
  const answer = await fetch(address, { signal: timeLimit(60_000) });
  if (!answer.ok) throw new Error(`The server answers ${answer.status}.`);
  await files.write(path, await answer.blob());
};
