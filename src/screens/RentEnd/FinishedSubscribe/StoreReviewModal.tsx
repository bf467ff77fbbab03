/*
 * Shows the request for a review and reports to analytics that it was shown and answered. Closing
 * and agreeing both end in `modalClose`, so the parent goes on either way.
 */
import { useEffect, useRef } from 'react';

import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';

type StoreReviewModalProps = { modalVisible: boolean; modalClose: () => void };

/** Asks for a rating of the service. */
export function StoreReviewModal({ modalVisible, modalClose }: StoreReviewModalProps) {
  const { getLocale } = useLocale();
  // Keeps the event to one per mounted dialog, even if it is hidden and shown again.
  const isReported = useRef(false);
  useEffect(() => {
    if (!modalVisible || isReported.current) return;
    isReported.current = true;
    APP_ANALYTIC_EVENTS.rating_popup_shown();
  }, [modalVisible]);

  function rate() {
    APP_ANALYTIC_EVENTS.rating_sent();
    modalClose();
  }

  return (
    <ModalWindow
      modalVisible={modalVisible}
      modalClose={modalClose}
      closeIconVisible
      text={getLocale('store_review_request')}
      buttonText={getLocale('store_review_follow')}
      onButtonPress={rate}
    />
  );
}
