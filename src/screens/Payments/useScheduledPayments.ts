import { getPaymentInfo } from '@/api/payments';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';

/** What has been and will be paid for the customer's car, month by month. */
export function useScheduledPayments() {
  const vehicleID = useAppSelector(({ profile }) => profile.vehicleID);
  const { answer: payments, ...rest } = useAnswer(
    async () => (vehicleID ? getPaymentInfo(vehicleID) : []),
    [vehicleID],
  );
  return { payments, ...rest };
}
