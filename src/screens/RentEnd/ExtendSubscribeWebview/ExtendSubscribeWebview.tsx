import { useState } from 'react';

import { getProlongationTermsUrl } from '@/api/documents';
import { isUCSResult } from '@/api/payments';
import { prolongateSessionCountry } from '@/api/prolongation';
import { TYPES_OF_PAYMENT } from '@/base/payments';
import type { ScreenProps } from '@/base/ScreenProps';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { AgreementText, ContractPage } from '@/shared/pages/ContractPage';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { toast } from '@platform/toast';

import { extendByMonths } from './extendByMonths';
import { PopupSuccess } from './PopupSuccess';

/** The terms on which a running rent gets longer: at once by months, by days with a payment. */
export function ExtendSubscribeWebview({ navigation, route }: ScreenProps<'ExtendSubscribeWebview'>) {
  const { period, dateEnd } = route.params;
  // The rent that the customer has chosen to extend, whatever is in hand later.
  const [vehicleID] = useState(useAppSelector((state) => state.profile.vehicleID));
  const { getLocale } = useLocale();
  const [step, setStep] = useState<'terms' | 'extended' | 'told'>('terms');

  const { answer: address, ...loading } = useAnswer(async () => {
    if (dateEnd) return getProlongationTermsUrl(vehicleID, { date_end: `${dateEnd}T10:00` });
    return period === undefined ? undefined : getProlongationTermsUrl(vehicleID, { period });
  }, [vehicleID, period, dateEnd]);

  const tell = (problem: ActionProblem, failure: LocaleKey) =>
    toast.show(getLocale(problem === 'offline' ? 'no_internet' : failure));

  const { run: extendMonths, isRunning: isExtending } = useAction(extendByMonths, {
    onDone: () => setStep('extended'),
    onFailed: (problem, refusal) => tell(problem, refusal ? 'rent_is_not_extended' : 'rent_may_be_extended'),
  });
  const { run: extendDays, isRunning: isOrdering } = useAction(
    async (lastDay: string) => {
      const order = await prolongateSessionCountry(vehicleID, lastDay);
      return isUCSResult(order) ? order : undefined;
    },
    {
      onDone: (order) =>
        navigation.navigate('PaymentNew', { order, typeOfPay: TYPES_OF_PAYMENT.COUNTRY_EXTEND }),
      // Days that aren't paid are not added either.
      onFailed: (problem) => tell(problem, 'rent_is_not_extended'),
    },
  );

  function agree() {
    if (step !== 'terms') return;
    if (dateEnd) void extendDays(dateEnd);
    else if (period !== undefined) void extendMonths(vehicleID, period);
  }

  const returnToRent = () => navigation.navigate('RentGoing');

  function closeSuccess() {
    setStep('told');
    returnToRent();
  }

  return (
    <>
      <ContractPage
        address={address}
        loading={loading}
        statement={<AgreementText />}
        isAgreeing={isExtending || isOrdering}
        isDeclineLast
        onAgree={agree}
        onDecline={returnToRent}
      />
      <ModalWindowFrame
        visibleState={step === 'extended'}
        modalClose={closeSuccess}
        modalWindow={<PopupSuccess newPeriod={(period ?? 0) + 1} modalClose={closeSuccess} />}
      />
    </>
  );
}
