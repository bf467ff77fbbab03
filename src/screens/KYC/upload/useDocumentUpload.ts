import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { _navigator } from '@/navigation/NavigationService';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { documentUpload } from './documentUpload';
import type { UploadProblem } from './getUploadProblem';
import { isPhotoStep } from './replacePhotoSteps';

/** The upload as a screen sees it. After a success the screen is replaced by the next step. */
export function useDocumentUpload() {
  const { isFocused } = useNavigation();
  const { getLocale } = useLocale();
  const running = useSyncExternalStore(documentUpload.subscribe, documentUpload.getRunning);
  const [problem, setProblem] = useState<UploadProblem>();

  // Whoever has gone back to the photos meanwhile learns of a failure there.
  const showOutcome = useEffectEvent((outcome?: UploadProblem) => isFocused() && setProblem(outcome));
  useEffect(() => void running?.then(showOutcome), [running]);

  return {
    async upload(email?: string) {
      setProblem(undefined);
      const outcome = await documentUpload.start(email);
      const route = _navigator.getCurrentRoute();
      // Who has left the photos learns it all the same.
      if (outcome && !(route && isPhotoStep(route)))
        toast.showLong(
          getLocale(outcome === 'check_connection' ? 'photos_may_be_missing' : 'photos_not_sent'),
        );
    },
    pending: Boolean(running),
    problem,
    forgetProblem: () => setProblem(undefined),
  };
}
