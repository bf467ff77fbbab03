/*
 * Shows the terms of an extension and carries it out once the customer agrees. The params decide
 * the way: with dateEnd the rent grows by days through an order and its payment, with period by
 * months at once. Both ways end in the same extension state, which opens the success dialog. Days
 * can also end elsewhere: at the payment, back at the calendar, or at a question about another
 * order that may have been paid. After a return from the payment the rent is looked up again, as
 * the outcome may not be known here.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import { getProlongationTermsUrl } from '@/api/documents';
import { formatDateWithMonthNames } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { TYPES_OF_PAYMENT } from '@/base/payments';
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { AgreementText, ContractPage } from '@/shared/pages/ContractPage';
import { OrderStrip } from '@/shared/rents/OrderStrip';
import { Fact } from '@/shared/rows/Fact';
import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { getOrderedDays } from '@/store/profile/openOrders';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { extendByDays, findExtension } from './extendByDays';
import { extendByMonths } from './extendByMonths';
import { PopupSuccess } from './PopupSuccess';

/** The terms on which a running rent gets longer: at once by months, by days with a payment. */
export function ExtendSubscribeWebview({ navigation, route }: ScreenProps<'ExtendSubscribeWebview'>) {
  // dateEnd is looked at before period wherever the two ways part, so it wins if both are given.
  const { period, dateEnd, price } = route.params;
  // The rent that the customer has chosen to extend, whatever is in hand later.
  const [vehicleID] = useState(useAppSelector((state) => state.profile.vehicleID));
  const { getLocale, lang } = useLocale();
  // Being set at all means success, even without a newEnd; the dialog then just leaves out the
  // day.
  const [extension, setExtension] = useState<{ newEnd?: ClockTime }>();
  const [isOtherInDoubt, setIsOtherInDoubt] = useState(false);
  // Taken from the store only on agreeing, so the orders are those of that moment and their
  // changes cause no render.
  const { getState } = useStore<RootState>();

  // With neither a day nor a period there is no address to show.
  const { answer: address, ...loading } = useAnswer(async () => {
    if (dateEnd) return getProlongationTermsUrl(vehicleID, { date_end: `${dateEnd}T10:00` });
    return period === undefined ? undefined : getProlongationTermsUrl(vehicleID, { period });
  }, [vehicleID, period, dateEnd]);

  const { run: extendMonths, isRunning: isExtending } = useAction(extendByMonths, {
    onDone: setExtension,
    // A refusal is a clear no. Any other failure leaves open whether the service has done it, and
    // the customer is told so.
    onFailed: (_problem, refusal, tell) => tell(refusal ? 'rent_is_not_extended' : 'rent_may_be_extended'),
  });
  const { run: extendDays, isRunning: isOrdering } = useAction(extendByDays, {
    // The order of these checks matters: a doubt about another order comes before everything else,
    // and the payment opens only when no earlier case fits and there is an order. Without one, the
    // customer is told that nothing was extended.
    onDone({ order, paidUntil, newEnd, isInDoubt }) {
      if (isInDoubt) setIsOtherInDoubt(true);
      else if (newEnd) setExtension({ newEnd });
      else if (paidUntil) navigation.goBack(); // to the calendar, which names the price of now
      else if (!order) toast.show(getLocale('rent_is_not_extended'));
      // Whoever has gone on to another screen meanwhile is not called away from there.
      else if (navigation.isFocused())
        navigation.navigate('PaymentNew', { order, typeOfPay: TYPES_OF_PAYMENT.COUNTRY_EXTEND });
    },
    onFailed: (_problem, _refusal, tell) => tell('rent_may_be_extended'),
  });

  // The page of the payment may have been left before it told the outcome.
  const { run: lookAgain, isRunning: isLooking } = useAction(findExtension, {
    // Without a new end the terms simply stay open, and the customer can agree again.
    onDone: ({ newEnd }) => newEnd && setExtension({ newEnd }),
    onFailed: (_problem, _refusal, tell) => tell('rent_may_be_extended'),
  });
  // Only days are paid on another screen, so for months there is nothing to look up.
  useOnReturn((to) => {
    if (dateEnd && to === 'screen') void lookAgain(vehicleID, dateEnd);
  });

  function agree() {
    // Once the rent is extended, a further press must not extend it again.
    if (extension) return;
    // The ordered days let extendByDays notice an earlier order for other days before it makes a
    // new one.
    if (dateEnd) void extendDays(vehicleID, dateEnd, route.params, getOrderedDays(getState(), vehicleID));
    else if (period !== undefined) void extendMonths(vehicleID, period);
  }

  // Declining and closing the success dialog both come here.
  function returnToRent() {
    // If the rent is already among the open screens it is gone to; a second one is not opened from
    // here.
    const isOpen = navigation.getState().routes.some(({ name }) => name === 'RentGoing');
    if (isOpen) navigation.navigate('RentGoing');
    else NavigationService.resetRoot('RentGoing'); // from home: nothing leads back to terms that are agreed to
  }

  // Any of the three actions counts as agreeing in progress, the look after a payment included.
  // The dialog gets period + 1, so period 8 is announced as 9 months.
  return (
    <>
      <ContractPage
        address={address}
        loading={loading}
        top={
          price !== undefined && (
            <OrderStrip>
              {dateEnd && (
                <Fact isInLine label="new_end">
                  {formatDateWithMonthNames(dateEnd, lang)}
                </Fact>
              )}
              <Fact isInLine label="extension_price">
                <Price sum={price} />
              </Fact>
              {period !== undefined && <TextVelmora look="secondLine" locale="paid_month_by_month" />}
            </OrderStrip>
          )
        }
        statement={<AgreementText />}
        isAgreeing={isExtending || isOrdering || isLooking}
        onAgree={agree}
        onDecline={returnToRent}
      />
      <ModalWindowFrame
        visibleState={extension !== undefined}
        modalClose={returnToRent}
        modalWindow={
          <PopupSuccess
            newPeriod={period === undefined ? undefined : period + 1}
            newEnd={extension?.newEnd}
            modalClose={returnToRent}
          />
        }
      />
      <FailPaymentModal
        visible={isOtherInDoubt}
        modalHeader={getLocale('payment_may_be_made')}
        modalText={getLocale('other_extension_may_be_paid')}
        modalButtonText={getLocale('try_later')}
        onPress={() => setIsOtherInDoubt(false)}
        modalCancelButtonText={getLocale('pay_anyway')}
        onPressCancel={() => {
          // The question is closed before the order starts, so that a new doubt can open it again.
          setIsOtherInDoubt(false);
          // Without the ordered days, unlike in agree: the customer has seen the warning about the
          // other order and pays all the same.
          if (dateEnd) void extendDays(vehicleID, dateEnd, route.params);
        }}
      />
    </>
  );
}
