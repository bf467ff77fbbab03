import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ClockTime } from '@/base/days';
import { checkForHolidays } from '@/base/holidays';
import { PressGuard } from '@platform/PressGuard';

import { ClosedDaysNotice } from './ClosedDaysNotice';
import type { DayLook, DayShape } from './DayCell';
import { PeriodCalendar } from './PeriodCalendar';
import type { PeriodCalendarMethods } from './PeriodCalendar';

type DayPickerProps = {
  /** Days on which no rent starts. They are pale, and pressing one says so. */
  closedDays: readonly ClockTime[];
  getLook: (day: ClockTime) => DayLook;
  /** An open day was pressed. */
  onPress: (day: ClockTime) => void;
  /** What has been chosen. */
  start: ClockTime | undefined;
  /** The next press chooses the last day of the rent, which may be a closed one. */
  isEndAsked?: boolean;
  shape?: DayShape;
};

/** The months in which a rent is chosen. They scroll to its first day, or to whichever day is pressed. */
export function DayPicker({
  closedDays,
  getLook,
  onPress,
  start,
  isEndAsked = false,
  shape,
}: DayPickerProps) {
  const { bottom } = useSafeAreaInsets();
  const calendar = useRef<PeriodCalendarMethods>(null);
  const [closedDay, setClosedDay] = useState<ClockTime>();

  const isClosed = (day: ClockTime) => !isEndAsked && !checkForHolidays(day, closedDays);

  function press(day: ClockTime) {
    if (!isClosed(day)) onPress(day);
    else setClosedDay(day);
    // The dates above take their place first, which would stop the scrolling.
    requestAnimationFrame(() => calendar.current?.scrollToDay(isEndAsked && start ? start : day));
  }

  return (
    <View style={styles.months}>
      <PeriodCalendar
        ref={calendar}
        getLook={(day) => (isClosed(day) ? { ...getLook(day), isFree: false } : getLook(day))}
        onPress={press}
        shape={shape}
        contentContainerStyle={{ paddingBottom: start ? 0 : bottom }}
      />
      {/* The months move after a choice: the second one of two quick presses would meet another day. */}
      {start && <PressGuard key={`${start}${isEndAsked}`} />}
      <ClosedDaysNotice
        closedDays={closedDays}
        pressedDay={closedDay}
        onClose={() => setClosedDay(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ months: { flex: 1 } });
