import { useState } from 'react';

import { useIsAtRest } from '@/shared/useIsAtRest';
import { useAppSelector } from '@/store/useAppSelector';

import { SendDocuments } from './SendDocuments';
import { WinPromotionModal } from './WinPromotionModal';

/** A winner says where the prize is to be sent, or gives it up. */
export function NewYearGameTakePresent() {
  const { docsUploaded } = useAppSelector((state) => state.newYearGame.present);
  const [isClaimed, setIsClaimed] = useState(false);
  const isAtRest = useIsAtRest(350);
  const wasClaimedBefore = Boolean(docsUploaded) && isAtRest;
  return (
    <>
      <SendDocuments isSent={isClaimed || Boolean(docsUploaded)} onSent={() => setIsClaimed(true)} />
      <WinPromotionModal visible={isClaimed || wasClaimedBefore} />
    </>
  );
}
