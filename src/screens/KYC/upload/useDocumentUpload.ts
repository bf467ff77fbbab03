import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { documentUpload } from './documentUpload';
import type { UploadProblem } from './getUploadProblem';

/** The upload as a screen sees it. After a success the screen is replaced by the next step. */
export function useDocumentUpload() {
  const { isFocused } = useNavigation();
  const running = useSyncExternalStore(documentUpload.subscribe, documentUpload.getRunning);
  const [problem, setProblem] = useState<UploadProblem>();

  // Whoever has gone back to the photos meanwhile learns of a failure there.
  const showOutcome = useEffectEvent((outcome?: UploadProblem) => isFocused() && setProblem(outcome));
  useEffect(() => void running?.then(showOutcome), [running]);

  return {
    upload(email?: string) {
      setProblem(undefined);
      documentUpload.start(email);
    },
    pending: Boolean(running),
    problem,
    forgetProblem: () => setProblem(undefined),
  };
}
