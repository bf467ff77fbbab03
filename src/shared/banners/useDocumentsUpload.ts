import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { CLIENT_RESCORING_STATUS, getClientRescoringStatus } from '@/api/banners';
import type { ClientBanner } from '@/api/banners';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { afterInteractions } from '@platform/afterInteractions';

/** The way from the documents card to the page that fits the state of the customer's check. */
export function useDocumentsUpload({ title, description, waitPhotoStatus }: ClientBanner) {
  const navigation = useNavigation();
  const [pending, setPending] = useState(true);
  const [isAsking, setIsAsking] = useState(false);

  // A press leads away, so the card stays busy until the customer is back.
  useFocusEffect(useCallback(() => afterInteractions(() => setPending(false)), []));

  async function begin() {
    setPending(true);
    const answer = await getClientRescoringStatus();
    if (!navigation.isFocused()) return;
    const page = isGoodAnswer(answer) ? pages[answer.scoringStatus] : undefined;
    if (page) navigation.navigate(page);
    else setIsAsking(true);
  }

  function confirm() {
    setIsAsking(false);
    const texts = waitPhotoStatus ? {} : { label: title, badge: description };
    navigation.navigate('KYCPassport', { title: 'documents_uploading', ...texts });
  }

  function decline() {
    setIsAsking(false);
    setPending(false);
  }

  return { pending, isAsking, begin, confirm, decline };
}

const pages: Partial<Record<string, 'KYCWait' | 'KYCFail' | 'KYCSuccess'>> = {
  [CLIENT_RESCORING_STATUS.SCORING_IN_PROGRESS]: 'KYCWait',
  [CLIENT_RESCORING_STATUS.SCORING_FAILED]: 'KYCFail',
  [CLIENT_RESCORING_STATUS.SCORING_PASSED]: 'KYCSuccess',
};
