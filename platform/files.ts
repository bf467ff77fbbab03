import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import type { Files } from './files.types';

const { fs, ios } = BlobUtil;

export const files: Files = {
  documentsFolder: fs.dirs.DocumentDir,
  cacheFolder: fs.dirs.CacheDir,
  downloadsFolder: Platform.OS === 'ios' ? fs.dirs.DownloadDir : fs.dirs.LegacyDownloadDir,
  async makeFolder(path) {
    // `mkdir` rejects for a folder that exists, hence the question first.
    if (!(await fs.isDir(path))) await fs.mkdir(path);
    // Repeated for a folder that was there already, so it is marked in either case.
    if (Platform.OS === 'ios') await ios.excludeFromBackupKey(path);
  },
  list: async (folder) => (await fs.ls(folder)).map((name) => ({ name, path: `${folder}/${name}` })),
  readText: (path) => fs.readFile(path, 'utf8'),
  readBase64: (path) => fs.readFile(path, 'base64'),
  write: (path, text) => fs.writeFile(path, text, 'utf8'),
  append: async (path, text) => void (await fs.appendFile(path, text, 'utf8')),
  async copy(from, to) {
    // A missing target is the usual case, so this failure is ignored; one of `cp` still rejects.
    await fs.unlink(to).catch(() => undefined); // iOS copies onto nothing that is there
    await fs.cp(from, to);
  },
  remove: (path) => fs.unlink(path),
  getUri: async (path) => `file://${path}`,
};
