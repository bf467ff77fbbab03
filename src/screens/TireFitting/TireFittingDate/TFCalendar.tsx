/*
 * Shows up to four months in one scrolling list and reports the day that is pressed, while the
 * choice itself stays with the parent. Today is taken in the dealership's timezone; the first free
 * day and the list of months both follow from it. The looks of the days and the press handler
 * travel through DaysContext, not through the props of each Calendar.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { GestureResponderEvent, ScrollViewInstance } from 'react-native';
import Calendar from 'react-native-calendars/src/calendar';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { addDays, addMonthsWithin, cityToday } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { DayCell, DaysContext, WEEK_HEIGHT } from '@/shared/calendar/DayCell';
import type { DayLook } from '@/shared/calendar/DayCell';
import { MonthHeader } from '@/shared/calendar/MonthHeader';
import { MONTH_THEME, getMonday } from '@/shared/calendar/PeriodCalendar';
import { PAGE_PADDING, PageFrame } from '@/shared/pages/PageFrame';
import { useHiddenContent } from '@/shared/pages/useHiddenContent';
import { selectDealerTimezone } from '@/store/profile/selectDealerTimezone';
import { useAppSelector } from '@/store/useAppSelector';
import { SCREEN_HEIGHT, scaleHorizontal } from '@packages/scaling';

import { TextBox } from '../TextBox';
import { FLOATING_BUTTON_HEIGHT } from './FloatingButton';

/** The tires are on their way until then. */
const MIN_START_DAY = 6;
/**
 * Counted from the current month, which is 0.
 */
const MONTHS = [0, 1, 2, 3];

type TFCalendarProps = {
  chosen?: ClockTime;
  disabled: boolean;
  onDayPress: (day: ClockTime) => void;
};

/** The months in which tires can be changed. Their days are those of the dealership's city. */
export function TFCalendar({ chosen, disabled, onDayPress }: TFCalendarProps) {
  const { bottom } = useSafeAreaInsets();
  const scrollView = useRef<ScrollViewInstance>(null);
  const { place, hidden, handlers } = useHiddenContent();
  const timezone = useAppSelector((state) =>
    selectDealerTimezone(state, state.tireFittingReducer.car?.dealer?.city),
  );
  const today = cityToday(timezone);
  const firstDay = addDays(today, MIN_START_DAY);
  // Compares year and month only, and drops a month that ends before the first free day. If today
  // is 28 March, firstDay is 3 April: March goes and three months remain. On 10 March firstDay is
  // the 16th, and all four stay.
  const months = MONTHS.map((count) => addMonthsWithin(today, count)).filter(
    (day) => day.slice(0, 7) >= firstDay.slice(0, 7),
  );

  /** The button comes up over the lowest days: the chosen one stays in sight. */
  function press(day: ClockTime, { nativeEvent }: GestureResponderEvent) {
    onDayPress(day);
    const end = nativeEvent.pageY + WEEK_HEIGHT; // at the most, wherever the finger touched the day
    // How far the day reaches under the button. With a screen of 800, no bottom inset and a button
    // of 104, the free part ends at 696; a day ending at 720 is covered by 24.
    const covered = end - (SCREEN_HEIGHT - bottom - FLOATING_BUTTON_HEIGHT);
    // scrollTo takes a position in the content, not a distance, so the current offset is added.
    if (covered > 0) scrollView.current?.scrollTo({ y: place.current.offset + covered, animated: true });
  }

  function getLook(day: ClockTime): DayLook {
    // Days compare as text, year first. The first free day itself counts as free; while disabled,
    // a free day keeps its look but cannot be pressed.
    const isFree = day >= firstDay;
    return { place: day === chosen ? 'chosen' : undefined, isFree, isPressable: isFree && !disabled };
  }

  // The padding below the months equals the button's height plus the inset, so the last week can
  // be scrolled clear of it.
  return (
    <PageFrame {...hidden}>
      <ScrollView
        ref={scrollView}
        {...handlers}
        contentContainerStyle={[styles.content, { paddingBottom: FLOATING_BUTTON_HEIGHT + bottom }]}
        showsVerticalScrollIndicator={false}
      >
        <TextBox locale="select_tire_date" />
        <DaysContext
          value={{ today, firstShown: getMonday(firstDay), getLook, onPress: press, shape: 'discs' }}
        >
          {months.map((day) => (
            <Calendar
              key={day}
              current={day}
              customHeader={MonthHeader}
              dayComponent={DayCell}
              theme={MONTH_THEME}
              firstDay={1}
              hideArrows
              hideExtraDays
              disableMonthChange
            />
          ))}
        </DaysContext>
      </ScrollView>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scaleHorizontal(16), paddingHorizontal: PAGE_PADDING },
});
