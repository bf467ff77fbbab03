/*
 * Puts the date, the hour and the zone into one column and formats nothing itself: the texts come
 * ready from the caller. A missing part drops out together with its comma, so "13 October" stands
 * alone until an hour is chosen and then becomes "13 October, 00:30".
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { RowSeparator } from '@/shared/RowSeparator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/**
 * `date` and `time` may be undefined, which is what formatDateTime gives for a missing or
 * unreadable moment.
 */
type TimeInfoProps = { date?: string; time?: string; timezone: string };

/** What has been chosen so far, and by whose clock it goes. */
export const TimeInfo = ({ date, time, timezone }: TimeInfoProps) => (
  <View style={styles.column}>
    <RowSeparator locale="tire_date_time" />
    <TextVelmora
      look="secondLine"
      locale="time_based_on_dealer"
      color={APP_COLORS.TEXT_DARK_GRAY_3}
      position="center"
    />
    <TextVelmora look="pageTitle" position="center">
      {[date, time].filter(Boolean).join(', ')}
    </TextVelmora>
    <TextVelmora look="secondLine" color={APP_COLORS.TEXT_DARK_GRAY_3} position="center">
      {timezone}
    </TextVelmora>
  </View>
);

const styles = StyleSheet.create({ column: { gap: scaleHorizontal(8) } });
