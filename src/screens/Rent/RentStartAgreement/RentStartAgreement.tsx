/*
 * Fetches the address of the acceptance act for the vehicle in the store and shows it as a
 * contract page. Agreeing runs the start of the session, and the page shows that it is under way;
 * declining, which the page asks about first, goes back one screen.
 */
import { getAcceptanceActUrl } from '@/api/documents';
import type { ScreenProps } from '@/base/ScreenProps';
import { ContractPage } from '@/shared/pages/ContractPage';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';

import { useStartSession } from '../useStartSession';

/** The act by which the customer takes the car over. Agreeing starts the rent. */
export function RentStartAgreement({ navigation }: ScreenProps<'RentStartAgreement'>) {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const { answer: address, ...loading } = useAnswer(() => getAcceptanceActUrl(vehicleID), [vehicleID]);
  const { run: start, isRunning: isStarting } = useStartSession();
  return (
    <ContractPage
      address={address}
      loading={loading}
      isAgreeing={isStarting}
      asksBeforeDecline
      onAgree={start}
      onDecline={navigation.goBack}
    />
  );
}
