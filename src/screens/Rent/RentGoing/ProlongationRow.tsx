import { useIsFocused, useNavigation } from '@react-navigation/native';
import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import { useState } from 'react';

import type { Driving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { isProlongationSubscription } from '@/base/rentEligibility';
import { isTariffCountry, isTariffFreedom, isTariffFreedomVavova, isTariffVozodered } from '@/base/tariffs';
import { DebtsDialog } from '@/shared/dialogs/DebtsDialog';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { ProlongationErrorModal } from '@/shared/dialogs/ProlongationErrorModal';
import {
  selectClientBannerLoyalty,
  selectClientBannerProlongation,
} from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';

import { RentRow } from './RentRow';
import type { ProlongationError } from './useRentNews';

type ProlongationRowProps = { driving: Driving; error: ProlongationError };

/** "Prolong the subscription". Where that can't be done now, it says why. */
export function ProlongationRow({ driving, error }: ProlongationRowProps) {
  const navigation = useNavigation();
  const loyalty = useAppSelector(selectClientBannerLoyalty);
  const prolongation = useAppSelector(selectClientBannerProlongation);
  const [isErrorOpen, setIsErrorOpen] = useState(false);

  const { type_order: typeOrder, all_dates, payed_dates } = driving;
  const needsOffer = isTariffFreedom(typeOrder) || isTariffVozodered(typeOrder);
  const isOffered = !needsOffer || (prolongation && prolongation.sessionId === driving._id);
  if (!isOffered || !isProlongationSubscription(all_dates?.date_start, all_dates?.date_end)) return null;

  function onExtendSubscribePress() {
    if (error) return setIsErrorOpen(true);
    if (needsOffer && prolongation) {
      const { vehicleId = 0, sessionId = '' } = prolongation;
      const promo = { benefits: loyalty?.benefits, both: loyalty?.both };
      return navigation.navigate('LoyaltyExtendSubscribe', { promo, vehicleId, sessionId });
    }
    if (isTariffFreedomVavova(typeOrder) && all_dates) {
      const { date_start: currentDateStart, date_end: currentDateEnd } = all_dates;
      return navigation.navigate('ExtendVavovaSubscribe', { currentDateStart, currentDateEnd });
    }
    if (isTariffCountry(typeOrder) && payed_dates)
      return navigation.navigate('RentExtendCalendarCountry', payed_dates);
    setIsErrorOpen(true); // the other tariffs are prolonged by the support
  }

  return (
    <>
      <RentRow
        icon={CalendarPlus}
        locale="renew_your_subscription"
        info={error ? 'extend_subscribe_not_available' : 'extend_subscribe_available'}
        infoColor={error ? APP_COLORS.ORANGE_LIGHT : APP_COLORS.GREY}
        onPress={onExtendSubscribePress}
      />
      <ErrorPage isOpen={isErrorOpen} error={error} onClose={() => setIsErrorOpen(false)} />
    </>
  );
}

type ErrorPageProps = { isOpen: boolean; error: ProlongationError; onClose: () => void };

function ErrorPage({ isOpen, error, onClose }: ErrorPageProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { getLocale, lang } = useLocale();

  if (error === 'debts_exists')
    return isOpen && isFocused && <DebtsDialog text="you_have_debt_to_prolongation" onClose={onClose} />;

  function leaveTo(route: 'PaymentSchedule' | 'SOS') {
    onClose();
    navigation.navigate(route);
  }

  const reason = error?.message ? pickText(error.message, lang) : undefined;
  return (
    <ExtendedModal visible={isOpen && isFocused} animationType="fade" onRequestClose={onClose}>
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
