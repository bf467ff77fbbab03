/*
 * Downloads straight into the file at `path`, then removes it and rejects unless the status is
 * exactly 200.
 */
import BlobUtil from 'react-native-blob-util';

import type { DownloadFile } from './downloadFile.types';

export const downloadFile: DownloadFile = async (address, path) => {
  const { status } = (await BlobUtil.config({ path }).fetch('GET', address)).info();
  if (status !== 200) {
    await BlobUtil.fs.unlink(path); // it holds the server's refusal
    throw new Error(`The server answers ${status}.`);
  }
};
