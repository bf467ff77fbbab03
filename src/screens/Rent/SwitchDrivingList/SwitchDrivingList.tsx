/*
 * Shows the customer's rents under one tab and the rent history under the other. The rows come
 * from `loadDrivings`, and pressing one hands it to `useOpenDriving`, which finds its screen and
 * switches the car in the store. The profile in the store tells which row is marked as active and
 * which payer is in hand now.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { DRIVING_STATUSES } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { hasNextPart } from '@/shared/rents/hasNextPart';
import { RentHistory } from '@/shared/rents/RentHistory';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import type { ProfileState } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { getPayer, useOpenDriving } from '../useOpenDriving';
import { DrivingCard } from './DrivingCard';
import { loadDrivings } from './loadDrivings';
import type { DrivingRow } from './loadDrivings';
import { tabDataMock, TabTopBar, TopBarEnumTypes } from './TabTopBar';

/** Own rents and those of others whom the customer drives for: the one to go on with is chosen here. */
export function SwitchDrivingList({ navigation }: ScreenProps<'SwitchDrivingList'>) {
  const [activeTab, setActiveTab] = useState(tabDataMock[0]);
  const { answer: drivings, reload, ...loading } = useAnswer(loadDrivings, []);
  // A return for which `to` is anything but 'application' leaves the rows as they are.
  useOnReturn((to) => to === 'application' && reload());
  const profile = useAppSelector((state) => state.profile);
  // Undefined while the rows are loading, and when the car in hand has no rent among them.
  const rentInHand = drivings?.find(({ vehicle_id: id }) => id === profile.vehicleID);
  // This payer is put back if the customer leaves while a switch is under way. The tariff of the
  // rent in hand decides; without such a rent it is the profile's own type, and 'person' if that
  // is not set either.
  const { open, openingID } = useOpenDriving(
    rentInHand ? getPayer(rentInHand.type_order) : (profile.origin.type ?? 'person'),
  );
  // Added to the list's lower padding, so that the last card can be scrolled clear of the phone's
  // bottom edge.
  const { bottom } = useSafeAreaInsets();

  // No rows yet means loading or a failure, which `Loading` shows. An empty array still counts as
  // an answer and gets the list with its `EmptyList`.
  const renderDrivings = () =>
    drivings ? (
      <FlatList
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: scaleVertical(16) + bottom }]}
        data={drivings}
        keyExtractor={(driving, index) => `${driving.vehicle_id}${index}`}
        renderItem={({ item }) => (
          <DrivingCard
            driving={item}
            isActive={isActive(item, profile)}
            isOpening={item.vehicle_id === openingID}
            onPress={() => open(item)}
          />
        )}
        ListEmptyComponent={<EmptyList locale="no_active_subscribes" />}
      />
    ) : (
      <Loading {...loading} />
    );

  return (
    <View style={styles.page}>
      <View style={styles.tabs}>
        <TabTopBar tabData={tabDataMock} activeTab={activeTab} handleChangeTab={setActiveTab} />
      </View>
      {activeTab.id === TopBarEnumTypes.MY_RIDERS ? (
        renderDrivings()
      ) : (
        <RentHistory navigation={navigation} />
      )}
    </View>
  );
}

const { CREATED, STARTED } = DRIVING_STATUSES;

/** The application is with this rent now. */
function isActive({ vehicle_id: id, status_session: statuses }: DrivingRow, profile: ProfileState) {
  // The car alone does not settle it, since one car may stand in several rows: the phase must fit
  // the row's statuses too.
  if (profile.vehicleID !== id) return false;
  if (profile.isRentGoing && statuses.includes(STARTED)) return true;
  // With `isRentWait` set, a row with STARTED and WAIT_PROLONGED_SESSION_START is active because
  // of its next part, though it runs already.
  return profile.isRentWait && (statuses.includes(CREATED) || hasNextPart(statuses));
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  tabs: { paddingTop: scaleVertical(16), paddingHorizontal: scaleHorizontal(16) },
  list: { flexGrow: 1, gap: scaleHorizontal(12), padding: scaleHorizontal(16) },
});
