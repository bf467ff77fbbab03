import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { cityClock, daysBetween } from '@/base/days';
import { styles as commonStyles } from '@/base/look/styles';
import { DRIVING_STATUSES } from '@/base/rents';
import type { DrivingStatus } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { HeaderView } from '@/shared/header/HeaderView';
import { Loading } from '@/shared/Loading';
import { Bottom } from '@/shared/pages/Bottom';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { useHiddenContent } from '@/shared/pages/useHiddenContent';
import { RowSeparator } from '@/shared/RowSeparator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { findCity } from '@/store/appState/findCity';
import { setNewUserCityAndUserTimezone } from '@/store/profile/setNewUserCityAndUserTimezone';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleVertical } from '@packages/scaling';

import { VehicleInfoCard } from '../VehicleInfoCard';
import { CancelSubscription } from './CancelSubscription';
import { loadWaiting } from './loadWaiting';
import type { Waiting } from './loadWaiting';
import { PickupPoint } from './PickupPoint';
import { StartDate } from './StartDate';
import { TakeCar } from './TakeCar';

/** The car is paid for and waits. Once the rent may start, it can be unlocked from here. */
export function RentWait({ navigation }: ScreenProps<'RentStartStack'>) {
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const {
    answer: waiting,
    reload,
    ...loading
  } = useAnswer(() => dispatch(loadWaiting(vehicleID)).unwrap(), [vehicleID, dispatch]);
  useOnReturn(reload);

  return (
    <View style={[commonStyles.fill, { paddingTop: top }]}>
      <HeaderView navigation={navigation} />
      {waiting ? <BookedCar waiting={waiting} /> : <Loading {...loading} />}
    </View>
  );
}

/** The customer has the car already: the next part of the rent needs no pickup. */
const PROLONGED: DrivingStatus[] = [
  DRIVING_STATUSES.WAIT_HALF_SESSION_START,
  DRIVING_STATUSES.WAIT_PROLONGED_SESSION_START,
];

function BookedCar({ waiting }: { waiting: Waiting }) {
  const { vehicle, dealer, session, isTimeProblem } = waiting;
  const timezone = useDealerTimezone(dealer?.city);
  const { hidden, handlers } = useHiddenContent();

  const isStarted = daysBetween(session.date_start, cityClock(timezone ?? 0)) >= 0;
  const isOrg = isTariffFreedomBusiness(session.type_order);
  const canCancel = !(isOrg && isStarted);
  return (
    <>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        {...handlers}
      >
        {vehicle && <VehicleInfoCard vehicle={vehicle} />}
        {!PROLONGED.includes(session.status_session) && <PickupPoint waiting={waiting} />}
        {isTimeProblem ? (
          <TextVelmora look="text" locale="please_check_datetime" position="center" />
        ) : (
          <>
            <RowSeparator locale={isStarted ? 'subscription_was_started' : 'subscription_will_begin'} />
            <StartDate session={session} isStarted={isStarted} city={dealer?.city} timezone={timezone} />
          </>
        )}
      </ScrollView>
      {!isTimeProblem && (isStarted || canCancel) && (
        <Bottom hasLine={hidden.isBelow}>
          {isStarted && <TakeCar isOrg={isOrg} />}
          {canCancel && <CancelSubscription locale={isStarted ? 'cancellation' : 'cancel'} />}
        </Bottom>
      )}
    </>
  );
}

/** The dealership's hours from UTC. As long as the customer looks at its car, its city is theirs. */
function useDealerTimezone(city = '') {
  const dispatch = useAppDispatch();
  const timeZone = useAppSelector((state) => (city ? findCity(state, city)?.timeZone : undefined));
  const isKnown = useAppSelector(
    ({ profile }) => profile.userCity === city && profile.userTimezone === timeZone,
  );
  useFocusEffect(
    useCallback(() => {
      if (timeZone !== undefined && !isKnown)
        void dispatch(setNewUserCityAndUserTimezone({ city, timeZone }));
    }, [dispatch, city, timeZone, isKnown]),
  );
  return timeZone;
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: scaleVertical(16),
    paddingHorizontal: PAGE_PADDING,
    paddingTop: scaleVertical(8),
    paddingBottom: scaleVertical(8),
  },
});
