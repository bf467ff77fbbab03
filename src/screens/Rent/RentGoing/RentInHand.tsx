/*
 * Lays out the page of a running rent: the expiry dialog, then a scrolled column of notices, car,
 * dates, rows and figures. The `driving` record comes from the parent and is handed down; the
 * parts that deal with dates also get the dealership's time zone, since what is left is counted on
 * that clock. An additional driver sees neither payment notices, promotions nor the priority
 * block. The car's own page is loaded in advance by `useCarInfo`.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Driving } from '@/api/driving';
import { getVehicleDetails } from '@/api/vehicles';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import { showTariffTitle } from '@/base/tariffs';
import { Promotions } from '@/modules/promotions/Promotions';
import { Widget } from '@/modules/tireFitting/Widget';
import { KEY_BAR_HEIGHT } from '@/modules/zentrik/KEY_BAR_HEIGHT';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { useHiddenContent } from '@/shared/pages/useHiddenContent';
import { CarDetails } from '@/shared/rents/CarDetails';
import { useAnswer } from '@/shared/useAnswer';
import { useCarPage } from '@/shared/useCarPage';
import { selectDealerTimezone } from '@/store/profile/selectDealerTimezone';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleVertical } from '@packages/scaling';

import { BonusDays } from './BonusDays';
import { DateCard } from './DateCard';
import { EmbeddedPart } from './EmbeddedPart';
import { ExpiryDialog } from './ExpiryDialog';
import { LeavingDrivers } from './LeavingDrivers';
import { PaymentNotices } from './PaymentNotices';
import { PriorityBlock } from './PriorityBlock';
import { RentFigures } from './RentFigures';
import { RentRows } from './RentRows';

export function RentInHand({ driving }: { driving: Driving }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // Without the flag the customer counts as the main driver, who sees the payments.
  const { vehicle, dealer, type_order: typeOrder, isAdditionalDriver = false } = driving;
  const dealerTimezone = useAppSelector((state) => selectDealerTimezone(state, dealer?.city));
  const { openCarPage, awaited } = useCarInfo(driving);
  const { hidden, handlers } = useHiddenContent();

  const rent = { driving, dealerTimezone };
  // The column ends with room for the key bar, the safe area and the page's padding, or the last
  // figures would lie beneath the bar. The thin line is drawn over the top while content is hidden
  // above it.
  return (
    <View style={commonStyles.fill}>
      <ExpiryDialog {...rent} />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: KEY_BAR_HEIGHT + bottom + PAGE_PADDING }]}
        {...handlers}
      >
        {!isAdditionalDriver && <PaymentNotices driving={driving} />}
        <CarDetails
          vehicle={vehicle}
          dealer={dealer}
          typeOrder={showTariffTitle(typeOrder) ?? undefined}
          isAdditionalDriver={isAdditionalDriver}
          showCarInfo={() => openCarPage()}
          isInfoPending={Boolean(awaited)}
        />
        {!isAdditionalDriver && vehicle?.sim_id && (
          <EmbeddedPart>
            <Promotions sessionParams={{ simId: vehicle.sim_id, vehicleId: vehicle.last_id }} />
          </EmbeddedPart>
        )}
        {!isAdditionalDriver && <PriorityBlock />}
        <DateCard {...rent} />
        <BonusDays {...rent} />
        <LeavingDrivers driving={driving} />
        <EmbeddedPart>
          <Widget carInfo={driving} navigation={navigation} />
        </EmbeddedPart>
        <RentRows {...rent} />
        <RentFigures driving={driving} />
      </ScrollView>
      {hidden.isAbove && <View style={styles.line} />}
    </View>
  );
}

/** Its page is asked for ahead of the press, which then opens it at once. */
function useCarInfo(driving: Driving) {
  // 0 stands for a record without a car.
  const vehicleID = driving.vehicle?.last_id ?? 0;
  // Depends on the car's id alone, so a newer record of the same car does not ask again.
  const { answer: details } = useAnswer(() => getVehicleDetails(vehicleID), [vehicleID]);
  // A press before the answer has come, or after it failed, asks once more instead of opening
  // nothing.
  return useCarPage(async () => details ?? getVehicleDetails(vehicleID));
}

const styles = StyleSheet.create({
  content: {
    gap: scaleVertical(24),
    paddingTop: scaleVertical(8),
    paddingHorizontal: PAGE_PADDING,
  },
  line: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: 1,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
