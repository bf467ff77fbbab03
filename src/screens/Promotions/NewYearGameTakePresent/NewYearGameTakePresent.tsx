import { useIsAtRest } from '@/shared/useIsAtRest';
import { useAppSelector } from '@/store/useAppSelector';

import { SendDocuments } from './SendDocuments';
import { WinPromotionModal } from './WinPromotionModal';

/** A winner says where the prize is to be sent, or gives it up. */
export function NewYearGameTakePresent() {
  const isClaimed = useAppSelector((state) => Boolean(state.newYearGame.present.docsUploaded));
  const isAtRest = useIsAtRest(350);
  return (
    <>
      <SendDocuments isSent={isClaimed} />
      <WinPromotionModal visible={isClaimed && isAtRest} />
    </>
  );
}
