/*
 * Builds a holiday notice from dates that were already turned into words, with a single button
 * below. It has neither state nor a modal of its own, so the caller has to hide the enclosing
 * modal in `onPress`. Title and button stand outside the scroll view and stay in sight while a
 * long list of days scrolls.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { HolidayDatesText } from '@/base/holidays';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Button } from '@/shared/buttons/Button';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { DialogFrame } from './DialogFrame';

type RentCalendarModalProps = {
  /** What `renderHolidayDates` made of the closed days. */
  dates: HolidayDatesText | null;
  /** Adds the New Year's greeting. */
  holidayText?: boolean | null;
  onPress: () => void;
};

/** Tells on which days no subscription starts. Put it into an `ExtendedModal`. */
export function RentCalendarModal({ dates, holidayText, onPress }: RentCalendarModalProps) {
  // The sentence is joined from several pieces, so its words are fetched here and not through a
  // `locale` prop.
  const { getLocale } = useLocale();
  // False, null and undefined all give an empty string, and the sentence then ends at its full
  // stop.
  const greeting = holidayText ? getLocale('new_year_holidays_congratulations') : '';
  return (
    <DialogFrame>
      <View style={styles.card}>
        <TextVelmora look="dialogTitle" font="VelmoraSansHeadBold" size={21} locale="holidays_title" />
        <ScrollView style={styles.content} alwaysBounceVertical={false}>
          <TextVelmora look="text">
            {`${dates?.allDates.trim()} ${getLocale('holidays_desc')} ${dates?.finishDate}.${greeting}`}
          </TextVelmora>
        </ScrollView>
        <Button style={styles.button} onPress={onPress}>
          <TextVelmora
            locale="well"
            font="VelmoraSansTextBold"
            size={18}
            color={APP_COLORS.VELMORA_BLUE}
            position="center"
          />
        </Button>
      </View>
    </DialogFrame>
  );
}

/**
 * The card may shrink when space is short, and the scroll view does not grow beyond a short text.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(30),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
  content: { flexGrow: 0 },
  button: { marginTop: scaleVertical(12) },
});
