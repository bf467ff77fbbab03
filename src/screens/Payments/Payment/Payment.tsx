import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import type { ScreenProps } from '@/base/ScreenProps';
import { dropOrderAndGoHome } from '@/navigation/dropOrderAndGoHome';
import { NavigationService } from '@/navigation/NavigationService';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { NavHome } from '@/shared/header/NavHome';
import { Loader } from '@/shared/loading/Loader';
import { GatewayPage } from '@/shared/pages/GatewayPage';
import { tellFailure } from '@/shared/tellFailure';
import { useAction } from '@/shared/useAction';
import { useBackKey } from '@/shared/useBackKey';
import { isRecentPayment } from '@/store/profile/isRecentPayment';
import { setAwaitedPayment } from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useCustomer } from '@packages/customer-profile';
import { useLocale } from '@packages/localisation';
import { foreground } from '@platform/foreground';
import { toast } from '@platform/toast';

import { PaymentDisclaimer } from '../PaymentDisclaimer';
import { SuccessPaymentModalNew } from '../SuccessPaymentModalNew';
import type { PaidRent } from './askForPaidRent';
import { AwaitedRent } from './AwaitedRent';
import { EarlierPayment } from './EarlierPayment';
import { keepPaidRent } from './keepPaidRent';
import { getPaymentRefusal, openPayment } from './openPayment';
import type { OpenedPayment, PaymentRefusalReason } from './openPayment';
import { PaymentRefusal } from './PaymentRefusal';

/** How long a slow service may keep somebody who wants to leave, in milliseconds. */
const PATIENCE = 5000;

/** The first payment of an order. The service then makes a rent of it, and only that rent is a success. */
export function Payment({ navigation, route: { params } }: ScreenProps<'Payment'>) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const { email } = useCustomer();
  const isNoticeUnwanted = useAppSelector(({ appState }) => appState.dontShowPaymentDisclaimerAnymore);
  const [isNoticeRead, setIsNoticeRead] = useState(isNoticeUnwanted);
  const { getState } = useStore<RootState>();
  /** Of another order: the service itself takes none twice. */
  const [earlier] = useState(() => {
    const { awaitedPayment } = getState().profile;
    const isRecent = awaitedPayment && isRecentPayment(awaitedPayment);
    return isRecent && String(awaitedPayment.order.orderId) !== String(params.orderId)
      ? awaitedPayment
      : null;
  });
  const [payment, setPayment] = useState<OpenedPayment>();
  const [refusal, setRefusal] = useState<PaymentRefusalReason>();
  /**
   * "earlier": no form opens before that payment is found, or the customer insists.
   * "doubt": the form still shows, but the customer may have paid already.
   */
  const [step, setStep] = useState<'earlier' | 'form' | 'doubt' | 'refused' | 'paid'>(
    earlier ? 'earlier' : 'form',
  );
  /** Where the customer wants to go. First the service is asked once more whether they have paid. */
  const [wayOut, setWayOut] = useState<'order' | 'home'>();
  const [rent, setRent] = useState<PaidRent & { order: typeof params }>();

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
  // While the customer reads the notice.
  const openOnce = useEffectEvent(() => {
    if (step === 'form') void open();
  });
  useEffect(() => openOnce(), []);

  function payAgain() {
    setPayment(undefined);
    setStep('form');
    void open();
  }

  function keepRent(paid: PaidRent, order = params) {
    dispatch(keepPaidRent(order, paid));
    setRent({ ...paid, order });
  }

  const goOn = () => NavigationService.resetRoot(rent?.isProlongation ? 'RentGoing' : 'RentStart');

  const isFormOpen =
    Boolean(isNoticeRead && payment?.order && !rent) && (step === 'form' || step === 'doubt');

  function changeStep(next: typeof step) {
    setStep(next);
    setWayOut(undefined);
    // The application may be closed before anybody knows more.
    const { rentsBefore } = payment!;
    dispatch(
      setAwaitedPayment(next === 'refused' ? earlier : { order: params, rentsBefore, time: Date.now() }),
    );
  }

  // Whoever is away may be confirming the payment in the bank's application.
  const onAway = useEffectEvent(() => changeStep('doubt'));
  useEffect(() => (isFormOpen ? foreground.onChange(() => onAway()) : undefined), [isFormOpen]);

  function goOut(to: typeof wayOut) {
    if (to === 'home') dispatch(dropOrderAndGoHome());
    else navigation.pop(2); // the contract on the page below has been accepted
  }

  function leave(to: typeof wayOut) {
    if (rent) goOn();
    else if (step === 'paid') goOut('home'); // back at the order, the customer would pay once more
    else if (!isFormOpen) goOut(to);
    else {
      changeStep('doubt');
      setWayOut(to);
    }
  }

  function leaveUnpaid() {
    toast.showLong(getLocale('payment_left'));
    goOut(wayOut);
  }
  const stopWaiting = useEffectEvent(leaveUnpaid);
  useEffect(() => {
    if (!wayOut || rent) return;
    const timer = setTimeout(stopWaiting, PATIENCE);
    return () => clearTimeout(timer);
  }, [wayOut, rent]);

  useBackKey(() => leave('order'));
  const leaveByHeader = useEffectEvent(leave);
  useEffect(
    () =>
      navigation.setOptions({
        headerLeft: () => <NavBackBtn onPress={() => leaveByHeader('order')} />,
        headerRight: () => <NavHome onPress={() => leaveByHeader('home')} />,
      }),
    [navigation],
  );

  if (rent)
    return (
      <SuccessPaymentModalNew
        visible
        modalHeader={getLocale('payment_made_successfully')}
        modalText={getLocale('thanks_for_choosing_VC')}
        car={rent.vehicle?.model}
        carPicture={rent.vehicle?.image}
        sum={rent.order.price}
        modalButtonText={getLocale('all_clear_normal')}
        onPress={goOn}
      />
    );
  if (earlier && step === 'earlier')
    return (
      <EarlierPayment
        payment={earlier}
        onBooked={(paid) => keepRent(paid, earlier.order)}
        onPayAnyway={payAgain}
        onLeave={() => goOut('order')}
      />
    );
  if (!isNoticeRead) return <PaymentDisclaimer showCheckbox onButtonPress={() => setIsNoticeRead(true)} />;
  if (refusal) return <PaymentRefusal reason={refusal} orderId={params.orderId} navigation={navigation} />;
  if (!payment) return <Loader position="block" />;
  return (
    <>
      {payment.order && isFormOpen && (
        <GatewayPage
          order={payment.order}
          email={email ?? ''}
          looksForForm
          onPaid={() => changeStep('paid')}
          onRefused={() => changeStep('refused')}
          onLost={() => changeStep('doubt')}
        />
      )}
      {wayOut && <Loader />}
      {(step === 'doubt' || step === 'paid') && (
        <AwaitedRent
          key={wayOut}
          params={params}
          rentsBefore={payment.rentsBefore}
          isPaid={step === 'paid'}
          prolongedBefore={payment.prolongedBefore}
          earlierCar={earlier?.order.vehicleID}
          onBooked={keepRent}
          onMissing={wayOut && leaveUnpaid}
        />
      )}
      <FailPaymentModal
        visible={step === 'refused'}
        modalHeader={getLocale('payment_not_made')}
        modalText={getLocale('payment_not_made_text_2')}
        modalButtonText={getLocale('pay_again')}
        onPress={payAgain}
        modalCancelButtonText={getLocale('try_later')}
        onPressCancel={() => goOut('order')}
      />
    </>
  );
}
