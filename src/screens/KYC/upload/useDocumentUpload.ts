import { useState, useSyncExternalStore } from 'react';

import { documentUpload } from './documentUpload';
import type { UploadProblem } from './getUploadProblem';

/** The upload as a screen sees it. After a success the screen is replaced by the next step. */
export function useDocumentUpload() {
  const pending = useSyncExternalStore(documentUpload.subscribe, documentUpload.isRunning);
  const [problem, setProblem] = useState<UploadProblem>();

  async function upload(email?: string) {
    setProblem(undefined);
    setProblem(await documentUpload.start(email));
  }

  return { upload, pending, problem, forgetProblem: () => setProblem(undefined) };
}
