/*
 * Shows a loader while AwaitedRent looks for the rent of an earlier payment, then a dialog once a
 * look has failed to find it. A found rent goes to onBooked, and the dialog's two buttons let the
 * customer leave or pay again.
 */
import { useState } from 'react';

import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { Loader } from '@/shared/loading/Loader';
import type { AwaitedPayment } from '@/store/profile/profileSlice';
import { useLocale } from '@packages/localisation';

import type { PaidRent } from './askForPaidRent';
import { AwaitedRent } from './AwaitedRent';

type EarlierPaymentProps = {
  payment: AwaitedPayment;
  onBooked: (rent: PaidRent) => void;
  onPayAnyway: () => void;
  onLeave: () => void;
};

/** Looks for the rent of a payment that may have been made. Until it is found, the customer decides about a second one. */
export function EarlierPayment({ payment, onBooked, onPayAnyway, onLeave }: EarlierPaymentProps) {
  const { getLocale } = useLocale();
  // Never goes back to false. AwaitedRent stays mounted behind the dialog and keeps asking, so a
  // late rent can still reach onBooked while the customer is deciding.
  const [isMissing, setIsMissing] = useState(false);
  return (
    <>
      {!isMissing && <Loader position="block" />}
      <AwaitedRent
        params={payment.order}
        rentsBefore={payment.rentsBefore}
        isPaid={false}
        onBooked={onBooked}
        onMissing={() => setIsMissing(true)}
      />
      <FailPaymentModal
        visible={isMissing}
        modalHeader={getLocale('payment_may_be_made')}
        modalText={getLocale('payment_left')}
        modalButtonText={getLocale('try_later')}
        onPress={onLeave}
        modalCancelButtonText={getLocale('pay_anyway')}
        onPressCancel={onPayAnyway}
      />
    </>
  );
}
