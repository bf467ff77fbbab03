/*
 * Lets the customer move a booked daily rent: first a day in the calendar, then an hour, then the
 * request. The choice is kept as a raw day and hour, while the start that counts is worked out
 * from them in each render, against the clock, the busy days and the closed days. A choice that
 * has become impossible thus disappears by itself, along with the period, the hours and the
 * button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getRentCalendar } from '@/api/dealerships';
import { getCalendarRestrictions } from '@/api/driving';
import { addDays, atHour, cityToday, daysBetween, toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { checkForHolidays } from '@/base/holidays';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { CalendarPage } from '@/shared/calendar/CalendarPage';
import { ChosenPeriod } from '@/shared/calendar/ChosenPeriod';
import { ContinueBar } from '@/shared/calendar/ContinueBar';
import type { DayLook } from '@/shared/calendar/DayCell';
import { DayPicker } from '@/shared/calendar/DayPicker';
import { useLookAtClock } from '@/shared/calendar/useLookAtClock';
import { useMoveStart } from '@/shared/calendar/useMoveStart';
import { TimePicker } from '@/shared/fields/TimePicker';
import { Loading } from '@/shared/Loading';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';

import { LAST_HOUR, canMoveTo, getFirstHour } from './startHours';

/** Moves the start of a booked daily rent to another day and hour. The rent keeps its length. */
export function RentDateChangeCountry({ route }: ScreenProps<'RentDateChangeCountry'>) {
  const [presentStart, presentEnd] = [toDay(route.params.dateStart), toDay(route.params.dateEnd)];
  const timezone = useAppSelector(selectUserTimezone);
  const today = cityToday(timezone);
  const { answer: restrictions } = useAnswer(getCalendarRestrictions, []);
  // Empty until the answer is there. `getLook` therefore shows no day as free while it is pending.
  const { answer: busyDays = [], ...loading } = useAnswer(getRentCalendar, []);
  const closedDays = restrictions?.restrictedCountryDates ?? [];

  const [chosen, setChosen] = useState<ClockTime>();
  const [isHourAsked, setIsHourAsked] = useState(false);
  const [chosenHour, setChosenHour] = useState(0);
  const { run: move, isRunning: isMoving } = useMoveStart();
  const lookAtClock = useLookAtClock();

  // Compares the day of the month alone: "2026-03-05" gives "05". Within the week that `canMoveTo`
  // allows, no such number comes twice.
  const isBusy = (day: ClockTime) => busyDays.includes(day.slice(8));
  const canStart = (day: ClockTime) =>
    canMoveTo(day, timezone) && !isBusy(day) && checkForHolidays(day, closedDays);

  // The hours of a day run out, and closed days may become known after the choice.
  const start = chosen && canStart(chosen) ? chosen : undefined;
  const firstHour = start ? getFirstHour(start, timezone) : 0;
  // Zero stands for no choice yet, so the first possible hour wins. It also wins over a choice
  // that is now too early: with 15 chosen and 17 as the first hour, 17 is shown and sent.
  const hour = Math.max(chosenHour, firstHour);

  // Reaches further than a rent can be moved, 30 days ahead until the restrictions are known. The
  // days beyond the week react to a press, though they can't be chosen.
  const lastPressable = addDays(today, (restrictions?.permittedCountryStartDates ?? 0) + 30);

  function getLook(day: ClockTime): DayLook {
    // The present start keeps its mark even when it is the day chosen.
    const place = day === presentStart ? 'present' : day === start ? 'first' : undefined;
    return {
      place,
      isFree: !loading.isPending && canMoveTo(day, timezone) && !isBusy(day),
      isPressable: !isMoving && today <= day && day <= lastPressable,
    };
  }

  // A press on a busy day changes nothing, whereas one on a closed day or one out of reach clears
  // the choice.
  function choose(day: ClockTime) {
    if (!isBusy(day)) setChosen(canStart(day) ? day : undefined);
  }

  // The first press asks for the hour and a later one sends it. Before sending, the clock is read
  // anew, because `hour` dates from the last render: 17 was right at 13:25, but at 13:40 it is
  // below 18, and the page is refreshed instead. What is sent looks like "2026-03-05 09:00".
  function goOn() {
    if (!start) return;
    if (!isHourAsked) setIsHourAsked(true);
    // It may have passed while the page was open.
    else if (!canStart(start) || hour < getFirstHour(start, timezone)) lookAtClock();
    else void move(atHour(start, hour).replace('T', ' '));
  }

  if (loading.problem === 'offline') return <Loading {...loading} />;
  // The period keeps its length: a rent from the 1st to the 4th that moves to the 5th ends on the
  // 8th. The key of the time picker is the first hour, so React builds a new wheel whenever that
  // changes, and none lives on with an outdated minimum.
  return (
    <CalendarPage
      top={
        start && (
          <ChosenPeriod isAlone from={start} till={addDays(start, daysBetween(presentStart, presentEnd))} />
        )
      }
    >
      <DayPicker closedDays={closedDays} getLook={getLook} start={start} shape="square" onPress={choose} />
      {start && isHourAsked && (
        <View style={styles.hours}>
          <TextVelmora look="secondLine" locale="locales_disclaimer" style={styles.hint} />
          <TimePicker
            key={firstHour}
            rows={3}
            minHour={firstHour}
            maxHour={LAST_HOUR}
            selectedHour={hour}
            containerStyle={styles.wheel}
            onConfirm={setChosenHour}
          />
        </View>
      )}
      <ContinueBar
        locale={isHourAsked ? 'further' : 'choose_start_time'}
        isShown={Boolean(start)}
        pending={isMoving}
        onPress={goOn}
      />
      {/* The second of two quick presses would already send the first hour. */}
      {isHourAsked && <PressGuard />}
    </CalendarPage>
  );
}

const styles = StyleSheet.create({
  hours: { borderTopWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_PINK },
  hint: { paddingHorizontal: PAGE_PADDING, paddingTop: scaleHorizontal(12) },
  wheel: { paddingTop: 0, paddingBottom: 0, paddingHorizontal: PAGE_PADDING },
});
