/*
 * Builds the list of rows under the rent, which lead to other screens or start work on the rent.
 * `isAdditionalDriver` decides the set: such a driver gets `SelfRemoval` in place of the schedule,
 * extension, location and drivers, and no row for finishing. Insurance and the report of an
 * insured event are there for both. The insurance row asks the service before its page opens, and
 * is `pending` until then.
 */
import { useNavigation } from '@react-navigation/native';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import MapPin from 'lucide-react-native/icons/map-pin';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { getInsuranceInfo } from '@/api/vehicles';
import type { InsuranceInfo } from '@/api/vehicles';
import { INSURER_APP_WEB_SITE } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { isTariffFreedom } from '@/base/tariffs';
import { useAction } from '@/shared/useAction';
import { links } from '@platform/links';

import { FinishRow } from './FinishRow';
import { ProlongationRow } from './ProlongationRow';
import { RentRow } from './RentRow';
import { SelfRemoval } from './SelfRemoval';

type RentRowsProps = { driving: Driving; dealerTimezone: number };

/** What one can do with the rent. An additional driver can do little more than leave it. */
export function RentRows({ driving, dealerTimezone }: RentRowsProps) {
  const navigation = useNavigation();
  const { _id: sessionID, type_order: typeOrder, vehicle, isAdditionalDriver } = driving;
  const vehicleID = vehicle?.last_id ?? 0;

  // The answer goes to the page as it comes. Any failure but a lost connection opens the page as
  // well, with `insuranceInfo` undefined; when offline, the customer is told of the failure and
  // stays here.
  const { run: openInsurance, isRunning } = useAction(() => getInsuranceInfo(vehicleID), {
    onDone: showInsurance,
    // The page has the number to call.
    onFailed: (problem, _refusal, tell) => (problem === 'offline' ? tell() : showInsurance()),
  });
  function showInsurance(insuranceInfo?: InsuranceInfo) {
    // The customer may have gone to another screen while the answer was on its way; without this
    // check the policy would open on top of it.
    if (navigation.isFocused()) navigation.navigate('InsurancePolicy', { insuranceInfo });
  }

  return (
    <View style={styles.rows}>
      {isAdditionalDriver ? (
        <SelfRemoval driving={driving} />
      ) : (
        <>
          {isTariffFreedom(typeOrder) && (
            <RentRow
              icon={CalendarCheck}
              locale="payment_graph"
              onPress={() => navigation.navigate('PaymentSchedule', { subscribeID: vehicleID })}
            />
          )}
          <ProlongationRow driving={driving} />
          <RentRow
            icon={MapPin}
            locale="where_the_car_is"
            onPress={() => navigation.navigate('RentLocation')}
          />
          <RentRow
            icon={UserPlus}
            locale="drivers"
            onPress={() => navigation.navigate('DriverList', { sessionID })}
          />
        </>
      )}
      <RentRow
        icon={ShieldCheck}
        locale="insurance_policies"
        pending={isRunning}
        onPress={() => void openInsurance()}
      />
      {!isAdditionalDriver && <FinishRow driving={driving} dealerTimezone={dealerTimezone} />}
      <RentRow locale="report_insured_event" onPress={() => links.open(INSURER_APP_WEB_SITE)} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { borderTopWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_PINK },
});
