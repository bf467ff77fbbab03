import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CLIENT_RESCORING_STATUS, getClientRescoringStatus } from '@/api/banners';
import type { ClientBanner } from '@/api/banners';
import { useAction } from '@/shared/useAction';

/** The way from the documents card to the page that fits the state of the customer's check. */
export function useDocumentsUpload({ title, description, waitPhotoStatus }: ClientBanner) {
  const navigation = useNavigation();
  const [isAsking, setIsAsking] = useState(false);

  const { run: begin, isRunning } = useAction(() => getClientRescoringStatus(), {
    onDone: ({ scoringStatus }) => goOn(pages[scoringStatus]),
    // Nobody is kept from sending documents because their state can't be read.
    onFailed: (problem, _refusal, tell) => (problem === 'offline' ? tell() : goOn()),
  });

  function goOn(page?: (typeof pages)[string]) {
    if (!navigation.isFocused()) return; // the customer has gone elsewhere meanwhile
    if (page) navigation.navigate(page);
    else setIsAsking(true);
  }

  function confirm() {
    setIsAsking(false);
    const texts = waitPhotoStatus ? {} : { label: title, badge: description };
    navigation.navigate('KYCPassport', { title: 'documents_uploading', ...texts });
  }

  return { pending: isRunning, isAsking, begin, confirm, decline: () => setIsAsking(false) };
}

const pages: Partial<Record<string, 'KYCWait' | 'KYCFail' | 'KYCSuccess'>> = {
  [CLIENT_RESCORING_STATUS.SCORING_IN_PROGRESS]: 'KYCWait',
  [CLIENT_RESCORING_STATUS.SCORING_FAILED]: 'KYCFail',
  [CLIENT_RESCORING_STATUS.SCORING_PASSED]: 'KYCSuccess',
};
