import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHome } from '@/shared/header/NavHome';
import { Loader } from '@/shared/loading/Loader';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { tellFailure } from '@/shared/tellFailure';
import { useAction } from '@/shared/useAction';
import { clearAllOrderFields } from '@/store/order/orderSlice';
import { clearPaidRentIsAwaited, setPaidRentIsAwaited } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useCustomer } from '@packages/customer-profile';
import { useLocale } from '@packages/localisation';

import { PaymentDisclaimer } from '../PaymentDisclaimer';
import { SuccessPaymentModalNew } from '../SuccessPaymentModalNew';
import { useBackKey } from '../useBackKey';
import { askForPaidRent } from './askForPaidRent';
import type { PaidRent } from './askForPaidRent';
import { AwaitedRent } from './AwaitedRent';
import { keepPaidRent } from './keepPaidRent';
import { getPaymentRefusal, openPayment } from './openPayment';
import type { OpenedPayment, PaymentRefusalReason } from './openPayment';
import { PaymentRefusal } from './PaymentRefusal';

/** The first payment of an order. The service then makes a rent of it, and only that rent is a success. */
export function Payment({ navigation, route: { params } }: ScreenProps<'Payment'>) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const { email } = useCustomer();
  const isNoticeUnwanted = useAppSelector(({ appState }) => appState.dontShowPaymentDisclaimerAnymore);
  const [isNoticeRead, setIsNoticeRead] = useState(isNoticeUnwanted);
  const [payment, setPayment] = useState<OpenedPayment>();
  const [refusal, setRefusal] = useState<PaymentRefusalReason>();
  /** "lost": nobody has told whether the customer has paid. */
  const [step, setStep] = useState<'form' | 'lost' | 'refused' | 'paid'>('form');
  const [rent, setRent] = useState<PaidRent>();

  const { run: open } = useAction(() => openPayment(params), {
    onDone(opened) {
      setPayment(opened);
      if (!opened.order) keepRent({ isProlongation: false });
    },
    onFailed(_problem, answer) {
      const reason = getPaymentRefusal(answer);
      setRefusal(reason);
      if (reason) return;
      void tellFailure(getLocale);
      navigation.goBack();
    },
  });
  const openOnce = useEffectEvent(open); // while the customer reads the notice
  useEffect(() => void openOnce(), []);

  function keepRent(paid: PaidRent) {
    dispatch(keepPaidRent(params, paid));
    setRent(paid);
  }

  const goOn = () => NavigationService.resetRoot(rent?.isProlongation ? 'RentGoing' : 'RentStart');

  const goBackToOrder = () => navigation.pop(2); // the contract on the page below has been accepted
  function goHome() {
    dispatch(clearAllOrderFields());
    navigationResetToHome();
  }
  const wayOut = useRef(goBackToOrder);

  // The money may be gone while the gateway's page still loads: whoever leaves then would not know, or pay again.
  const { run: leaveForm, isRunning: isLeaving } = useAction(
    async () => ({ paid: payment && (await askForPaidRent(params, payment.rentsBefore, false)) }),
    { onDone: ({ paid }) => (paid ? keepRent(paid) : wayOut.current()), onFailed: () => wayOut.current() },
  );

  const isInDoubt = step === 'lost' || step === 'paid';
  function leave(go = goBackToOrder) {
    if (rent) return goOn();
    if (!isInDoubt) {
      wayOut.current = go;
      return void leaveForm();
    }
    goHome(); // back at the order, the customer would pay once more
  }
  useBackKey(() => leave());
  const leaveByHeader = useEffectEvent(leave);
  const leaveForHome = useEffectEvent(() => leave(goHome));
  useEffect(
    () =>
      navigation.setOptions({
        headerLeft: () => <NavBackBtn onPress={() => leaveByHeader()} />,
        headerRight: () => <NavHome onPress={() => leaveForHome()} />,
      }),
    [navigation],
  );

  if (rent)
    return (
      <SuccessPaymentModalNew
        visible
        modalHeader={getLocale('payment_made_successfully')}
        modalText={getLocale('thanks_for_choosing_VC')}
        modalButtonText={getLocale('all_clear_normal')}
        onPress={goOn}
      />
    );
  if (!isNoticeRead) return <PaymentDisclaimer showCheckbox onButtonPress={() => setIsNoticeRead(true)} />;
  if (refusal) return <PaymentRefusal reason={refusal} navigation={navigation} />;
  if (!payment || isLeaving) return <Loader position="block" />;
  return (
    <>
      {payment.order && (step === 'form' || step === 'lost') && (
        <GatewayPage
          order={payment.order}
          email={email ?? ''}
          looksForForm
          opensAnyScheme
          paidDelay={1000}
          onPaid={() => {
            dispatch(setPaidRentIsAwaited()); // the application may be closed before the rent is there
            setStep('paid');
          }}
          onRefused={() => {
            dispatch(clearPaidRentIsAwaited());
            setStep('refused');
          }}
          onLost={() => {
            dispatch(setPaidRentIsAwaited());
            setStep('lost');
          }}
        />
      )}
      {isInDoubt && (
        <AwaitedRent
          params={params}
          rentsBefore={payment.rentsBefore}
          isPaid={step === 'paid'}
          onBooked={keepRent}
        />
      )}
      <FailPaymentModal
        visible={step === 'refused'}
        modalHeader={getLocale('payment_not_made')}
        modalText={getLocale('payment_not_made_text_2')}
        modalButtonText={getLocale('try_later')}
        onPress={goBackToOrder}
      />
    </>
  );
}
