/*
 * Shows three sample ratings, 5, 3 and 0, each with its driver status, from best to worst.
 */
import { StyleSheet, View } from 'react-native';

import { NEW_YEAR_GAME_DRIVER_STATUSES } from '@/base/promotions';
import { NewYearGameRateDriver } from '@/shared/newYearGame/NewYearGameRateDriver';
import { scaleHorizontal } from '@packages/scaling';

/**
 * The samples pair rate and status by hand; nothing here derives one from the other.
 */
const { GREAT_DRIVER, GOOD_DRIVER, BAD_DRIVER } = NEW_YEAR_GAME_DRIVER_STATUSES;

/** What a day of driving may be rated. */
export const RateDescription = () => (
  <View style={styles.list}>
    <NewYearGameRateDriver rate={5} driverStatus={GREAT_DRIVER} />
    <NewYearGameRateDriver rate={3} driverStatus={GOOD_DRIVER} />
    <NewYearGameRateDriver rate={0} driverStatus={BAD_DRIVER} />
  </View>
);

const styles = StyleSheet.create({ list: { gap: scaleHorizontal(8) } });
