/*
 * Offers to prolong a rent and leads to the screen that fits its tariff. Whether it can be done is
 * asked in advance and shown under the row's label; a press uses that answer or asks again, then
 * either goes on or explains the refusal. Some tariffs also need a matching offer from the store,
 * without which the row isn't drawn at all.
 */
import { useNavigation } from '@react-navigation/native';
import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import { useState } from 'react';

import type { Driving } from '@/api/driving';
import { DEBTS_EXIST, getTerms } from '@/api/prolongation';
import type { ProlongationRefusal } from '@/api/prolongation';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { isProlongationSubscription } from '@/base/rentEligibility';
import { isTariffCountry, isTariffFreedom, isTariffFreedomVavova, isTariffVozodered } from '@/base/tariffs';
import { DebtsDialog } from '@/shared/dialogs/DebtsDialog';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { ProlongationErrorModal } from '@/shared/dialogs/ProlongationErrorModal';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import {
  selectClientBannerLoyalty,
  selectClientBannerProlongation,
} from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';

import { RentRow } from './RentRow';

/** "Prolong the subscription". Where that can't be done now, it says why. */
export function ProlongationRow({ driving }: { driving: Driving }) {
  const navigation = useNavigation();
  const loyalty = useAppSelector(selectClientBannerLoyalty);
  const prolongation = useAppSelector(selectClientBannerProlongation);
  const [shownRefusal, setShownRefusal] = useState<ProlongationError>();
  // Undefined means that nothing is known yet, an object without refusal that it is possible. The
  // two must stay apart, as the row shows no info for the first.
  const known = useKept(useAnswer(() => askWhetherPossible(driving), [driving]).answer);
  // A known consent is used without asking; a refusal or no knowledge asks again. If that brings
  // nothing, a known refusal is shown once more, while with nothing known {} lets the customer go
  // on. The focus check keeps a late answer from opening anything over another screen.
  const { run: extend, isRunning } = useAction(
    // What was refused may be possible by now. A question that was lost changes nothing: it stops only who was refused.
    async () => (known && !known.refusal ? known : await askWhetherPossible(driving)) ?? known ?? {},
    { onDone: ({ refusal }) => navigation.isFocused() && (refusal ? setShownRefusal(refusal) : goOn()) },
  );

  const { type_order: typeOrder, all_dates, payed_dates } = driving;
  const needsOffer = isTariffFreedom(typeOrder) || isTariffVozodered(typeOrder);
  // An offer made for another rent doesn't count: its session has to be this driving record.
  const isOffered = !needsOffer || (prolongation && prolongation.sessionId === driving._id);
  // Stands after the hooks, which have to run in the same order at every render.
  if (!isOffered || !canBeLonger(driving)) return null;

  // The first branch that fits wins, and without the data it needs nothing opens. The Vavova
  // screen gets the dates of the whole rent, the country calendar those of the paid period.
  function goOn() {
    if (needsOffer && prolongation) {
      const { vehicleId = 0, sessionId = '' } = prolongation;
      const promo = { benefits: loyalty?.benefits, both: loyalty?.both };
      navigation.navigate('LoyaltyExtendSubscribe', { promo, vehicleId, sessionId });
    } else if (isTariffFreedomVavova(typeOrder) && all_dates) {
      const { date_start: currentDateStart, date_end: currentDateEnd } = all_dates;
      navigation.navigate('ExtendVavovaSubscribe', { currentDateStart, currentDateEnd });
    } else if (payed_dates) navigation.navigate('RentExtendCalendarCountry', payed_dates);
  }

  return (
    <>
      <RentRow
        icon={CalendarPlus}
        locale="renew_your_subscription"
        info={known && (known.refusal ? 'extend_subscribe_not_available' : 'extend_subscribe_available')}
        infoColor={known?.refusal ? APP_COLORS.ORANGE_LIGHT : APP_COLORS.GREY}
        pending={isRunning}
        onPress={() => void extend()}
      />
      <ErrorPage error={shownRefusal} onClose={() => setShownRefusal(undefined)} />
    </>
  );
}

const canBeLonger = ({ all_dates }: Driving) =>
  isProlongationSubscription(all_dates?.date_start, all_dates?.date_end);

/** Why the rent can't be extended now. */
type ProlongationError = Partial<ProlongationRefusal>;

/**
 * Resolves to undefined when the question doesn't arise, and to an object with or without refusal
 * otherwise.
 */
async function askWhetherPossible(driving: Driving): Promise<{ refusal?: ProlongationError } | undefined> {
  if (!canBeLonger(driving)) return undefined;
  const tariffs = [isTariffFreedom, isTariffVozodered, isTariffFreedomVavova, isTariffCountry];
  // The others are extended by the support.
  const isExtendable = tariffs.some((isOf) => isOf(driving.type_order));
  // The empty refusal is still truthy, so it counts as a refusal without a reason and gets the
  // general title in ErrorPage.
  return isExtendable ? getTerms(driving.vehicle?.last_id ?? 0) : { refusal: {} };
}

type ErrorPageProps = { error?: ProlongationError; onClose: () => void };

/**
 * Debts have a dialog of their own; every other refusal shares one modal, which stays mounted and
 * is visible only while there is an error.
 */
function ErrorPage({ error, onClose }: ErrorPageProps) {
  const navigation = useNavigation();
  const { getLocale, lang } = useLocale();

  // Number() lets a code that comes as text match too. Without an error it gives NaN, which equals
  // nothing.
  if (Number(error?.code) === DEBTS_EXIST)
    return <DebtsDialog text="you_have_debt_to_prolongation" onClose={onClose} />;

  // Closes first, so that the modal doesn't stay open over the screen it leads to.
  function leaveTo(route: 'PaymentSchedule' | 'SOS') {
    onClose();
    navigation.navigate(route);
  }

  // A refusal without a message falls back to the general title below.
  const reason = error?.message ? pickText(error.message, lang) : undefined;
  return (
    <ExtendedModal visible={Boolean(error)} animationType="fade" onRequestClose={onClose}>
      <ProlongationErrorModal
        title={reason ?? getLocale('subscription_extend_error_1')}
        showPrimaryButton
        primaryButtonText="go_to_payment_schedule"
        onPressPrimaryButton={() => leaveTo('PaymentSchedule')}
        showSecondaryButton
        secondaryButtonText="call_to_support"
        onPressSecondaryButton={() => leaveTo('SOS')}
        onPressClose={onClose}
      />
    </ExtendedModal>
  );
}
