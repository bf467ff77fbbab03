import { SHARED_DOCUMENTS } from '@/session/documentFiles';
import { logError } from '@packages/logger';
import { downloadFile } from '@platform/downloadFile';
import { files } from '@platform/files';
import { share } from '@platform/share';

type SharedDocument = {
  /** The document's whole address. */
  path: string;
  fileName: string;
  fileExtension?: string;
  onSuccess?: (fileName: string) => void;
  onFail?: () => void;
};

/** Phones show one sheet at a time, and each document clears the one before away. */
let lastSharing: Promise<unknown> = Promise.resolve();

/** Offers a document of a rent to the phone's other applications. `false` when it came to nothing. */
export function sharePdfBase64(document: SharedDocument): Promise<boolean> {
  const sharing = lastSharing.then(() => shareNow(document));
  lastSharing = sharing;
  return sharing;
}

async function shareNow(document: SharedDocument): Promise<boolean> {
  const path = getFilePath(document);
  try {
    // An application that was given the last document may have read it after the sheet had closed. By now it has.
    await files.remove(SHARED_DOCUMENTS).catch(() => undefined);
    await files.makeFolder(SHARED_DOCUMENTS);
    await downloadFile(document.path, path);
    const file = `${path}.${await getExtension(path, document)}`;
    await files.copy(path, file);
    await share.file(file);
  } catch (failure) {
    logError('>>> downloadDocument', 'sharePdfBase64', failure);
    document.onFail?.();
    return false;
  }
  document.onSuccess?.(document.fileName);
  return true;
}

/** The names come from the server, and must not lead out of the folder. */
function getFilePath({ fileName }: SharedDocument) {
  const name = fileName.replace(/[^\p{L}\p{N}_-]/gu, '') || 'document';
  return `${SHARED_DOCUMENTS}/${name}_${Date.now()}`;
}

/** By it other applications know what they can open. A document may be a picture: its first bytes tell. */
async function getExtension(path: string, { fileExtension }: SharedDocument) {
  const content = await files.readBase64(path);
  const kind = KINDS.find(([start]) => content.startsWith(start));
  return kind?.[1] ?? (fileExtension?.replace(/[^a-z\d]/gi, '') || 'pdf');
}

/** How the files of each kind begin, in Base64. */
const KINDS = [
  ['JVBERi0', 'pdf'],
  ['R0lGOD', 'gif'],
  ['iVBORw0KGgo', 'png'],
  ['/9j/', 'jpg'],
] as const;
