import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import type { DownloadFile, DownloadNotice } from './downloadFile.types';

async function announce(path: string, { title, description, type }: DownloadNotice) {
  await BlobUtil.android.addCompleteDownload({
    title,
    description,
    mime: type,
    path,
    showNotification: true,
  });
  await BlobUtil.fs.scanFile([{ path, mime: type }]);
}

export const downloadFile: DownloadFile = async (address, path, notice) => {
  const { status } = (await BlobUtil.config({ path }).fetch('GET', address)).info();
  if (status !== 200) {
    await BlobUtil.fs.unlink(path); // it holds the server's refusal
    throw new Error(`The server answers ${status}.`);
  }
  if (Platform.OS === 'android') await announce(path, notice).catch(() => undefined);
};
