import { browserPhone } from './browserPhone';
import { files } from './files.web';
import type { Share } from './share.types';

/** A browser saves the file among the computer's downloads. */
export const share: Share = {
  async file(path) {
    const link = document.createElement('a');
    link.href = await files.getUri(path);
    link.download = path.split('/').pop()!;
    link.click();
    URL.revokeObjectURL(link.href);
    browserPhone.opened.push(path);
  },
};
