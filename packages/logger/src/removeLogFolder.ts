import { files } from '@platform/files';

import { getFailureText } from './getFailureText';
import { logError, logSystemEvent } from './log';

/** Removes a folder with its content and writes down under whose name that happened. */
export async function removeLogFolder(folder: string, tag: string, methodName: string): Promise<boolean> {
  try {
    await files.remove(folder.replace(/\/$/, ''));
    logSystemEvent(tag, methodName, `DIRECTORY ${folder} DELETED`);
    return true;
  } catch (failure) {
    logError(tag, methodName, getFailureText(failure));
    return false;
  }
}
