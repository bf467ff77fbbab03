/*
 * Puts the calendar list and the closed-days dialog on a development page with fixed sample data.
 * A pressed day goes into local state, which feeds both the mark in the list and the visibility of
 * the button below, and pressing that button clears the two together. The dialog has a separate
 * flag, so opening it leaves the chosen day alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isNewYearHolidays, renderHolidayDates } from '@/base/holidays';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AnimatedButton } from '@/shared/buttons/AnimatedButton';
import { StepButton } from '@/shared/buttons/StepButton';
import { CALENDAR_THEME } from '@/shared/calendar/CALENDAR_THEME';
import { CalendarListVelmora } from '@/shared/calendar/CalendarListVelmora';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { RentCalendarModal } from '@/shared/dialogs/RentCalendarModal';
import { useLocale } from '@packages/localisation';
import { SCREEN_PADDING, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

// A day is pale until a screen makes it one to choose.
const theme = { ...CALENDAR_THEME, dayTextColor: APP_COLORS.MAIN_DARK };
/**
 * Both ends are set because the marked period is a single day.
 */
const chosen = {
  startingDay: true,
  endingDay: true,
  color: APP_COLORS.VELMORA_BLUE,
  textColor: APP_COLORS.WHITE,
};
/**
 * Passed to both holiday helpers, so the printed dates and the New Year check describe the same
 * days.
 */
const closedDays = ['2026-01-01', '2026-01-02', '2026-01-03'];

export function Calendars() {
  const { getLocale, lang } = useLocale();
  // Undefined means no day is chosen. Pressing the held date again clears it: with '2026-01-05'
  // held, '2026-01-05' gives undefined and '2026-01-06' replaces it.
  const [day, setDay] = useState<string>();
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  const close = () => setIsNoticeOpen(false);
  return (
    <Section title="CalendarListVelmora">
      <View style={styles.calendar}>
        <CalendarListVelmora
          theme={theme}
          onDayPress={({ dateString }) => setDay(dateString === day ? undefined : dateString)}
          markedDates={day ? { [day]: chosen } : {}}
        />
        <AnimatedButton
          text={getLocale('choose')}
          isShowButton={Boolean(day)}
          handleButtonClick={() => setDay(undefined)}
        />
      </View>
      <StepButton kind="side" onPress={() => setIsNoticeOpen(true)}>
        RentCalendarModal
      </StepButton>
      <ExtendedModal visible={isNoticeOpen} animationType="fade" onRequestClose={close}>
        <RentCalendarModal
          dates={renderHolidayDates(closedDays, lang)}
          holidayText={isNewYearHolidays(closedDays)}
          onPress={close}
        />
      </ExtendedModal>
    </Section>
  );
}

/**
 * The negative margin widens the list by SCREEN_PADDING on both sides, and the fixed height with
 * hidden overflow cuts off what does not fit.
 */
const styles = StyleSheet.create({
  calendar: { height: scaleVertical(480), marginHorizontal: -SCREEN_PADDING, overflow: 'hidden' },
});
