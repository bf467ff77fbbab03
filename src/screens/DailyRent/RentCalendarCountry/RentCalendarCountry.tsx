/*
 * Draws a rent by the day in two steps on one route: first the calendar for start and end, then a
 * wheel for the hour that both share. `useRentCalendarCountry` holds the choice and the current
 * step, and `rule` judges the days; the components here only print that state and hand presses
 * back. `ContinueBar` appears once an end is chosen, and its press goes to `goOn` in both steps.
 * Two notices can lie above either step: one for a rent that is too short, one for when there is
 * no car.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { addDays, daysBetween, formatDateWithMonthNames } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import { COUNTRY_DAILY_MILEAGE } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { CalendarPage } from '@/shared/calendar/CalendarPage';
import { ChosenPeriod } from '@/shared/calendar/ChosenPeriod';
import { ContinueBar } from '@/shared/calendar/ContinueBar';
import { DayPicker } from '@/shared/calendar/DayPicker';
import { getPlace } from '@/shared/calendar/getPlace';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { TimePicker } from '@/shared/fields/TimePicker';
import { Loading } from '@/shared/Loading';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { DealerTime } from '@/shared/texts/DealerTime';
import { TextLine } from '@/shared/texts/TextLine';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { selectUserCity, selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';

import { printDay } from '../printDay';
import { LAST_HOUR, LEAST_DAYS } from './dailyPeriod';
import type { DailyPeriod } from './dailyPeriod';
import { useRentCalendarCountry } from './useRentCalendarCountry';

/** With so many busy days there is no car at all. */
const NO_FREE_DAY = 30;

/** The days of a rent by the day, then the hour at which it begins and ends. */
export function RentCalendarCountry({ navigation }: ScreenProps<'RentCalendarCountry'>) {
  const { getLocale, lang } = useLocale();
  const {
    rule,
    closedDays,
    busyDays,
    loading,
    period,
    bonusMileage,
    choose,
    isTooShort,
    closeTooShort,
    isHourAsked,
    firstHour,
    hour,
    setHour,
    goOn,
  } = useRentCalendarCountry(navigation);
  const { start, end } = period;

  // The end of the sentence in the notice about too short a rent. With a start on 8 March and at
  // least three days it names 11 March. It is empty when no start is chosen or when that day can't
  // be the end, so the notice never suggests a day that would be refused.
  function printEarliestEnd() {
    const day = start && addDays(start, LEAST_DAYS);
    // As `period` has a start but no end at this point, `isFree` judges the day as an end.
    if (!day || !rule.isFree(day, period)) return '';
    // `replace` with a string changes the first space only, which is enough for a day and a month
    // without the year.
    const printed = formatDateWithMonthNames(day, lang, false).replace(' ', NBSP);
    return `. ${stringTemplateParser(getLocale('earliest_end_of_rent'), { day: printed })}`;
  }

  // Has to stay below the hooks, which must run in the same order at every drawing. It takes the
  // place of the whole page, so no notice shows while offline.
  if (loading.problem === 'offline') return <Loading {...loading} />;
  // While the answers are pending, each day is drawn as not free, but `isPressable` doesn't wait
  // for them. `isFree` and `isPressable` are separate because a pale day may still take a press
  // that explains why it can't be chosen. The `key` on `TimePicker` mounts a new wheel when the
  // first hour changes, so it can't keep a position from the old range.
  return (
    <CalendarPage
      top={
        start && end && isHourAsked ? (
          <HourTexts start={start} end={end} hour={hour} />
        ) : (
          <DayTexts start={start} end={end} bonusMileage={bonusMileage} />
        )
      }
    >
      {isHourAsked ? (
        <View style={styles.hours}>
          <TimePicker
            key={firstHour}
            minHour={firstHour}
            maxHour={LAST_HOUR}
            selectedHour={hour}
            containerStyle={styles.wheel}
            onConfirm={setHour}
          />
        </View>
      ) : (
        <DayPicker
          closedDays={closedDays}
          isEndAsked={start !== undefined && end === undefined}
          getLook={(day) => ({
            place: getPlace(day, start, end),
            isFree: !loading.isPending && rule.isFree(day, period),
            isPressable: rule.isPressable(day),
          })}
          start={start}
          shape="square"
          onPress={choose}
        />
      )}
      <ContinueBar
        locale={isHourAsked ? 'further' : 'choose_start_time'}
        isShown={end !== undefined}
        onPress={goOn}
      />
      {/* The second of two quick presses would already take the first hour. */}
      {isHourAsked && <PressGuard />}
      <ModalWindow
        modalVisible={isTooShort}
        modalClose={closeTooShort}
        text={`${getLocale('minSubscriptionCountryPeriod')} - ${printLeastDays()}${printEarliestEnd()}`}
        buttonText={getLocale('ok')}
        onButtonPress={closeTooShort}
      />
      <NoCarsNotice isOpen={busyDays.length >= NO_FREE_DAY} onClose={navigation.goBack} />
    </CalendarPage>
  );
}

/**
 * A function and not a constant, so that the word for days is looked up at each drawing, in the
 * language of that moment.
 */
const printLeastDays = () => `${LEAST_DAYS}${NBSP}${declOfNum(LEAST_DAYS, getLocalizedDeclDays())}`;

/**
 * The kilometres count the days between the two dates, not the dates touched: from the 4th to the
 * 7th is three days. Period and label wait for both ends, and without a bonus the period stands
 * alone.
 */
function DayTexts({ start, end, bonusMileage }: DailyPeriod & { bonusMileage?: number }) {
  const { getLocale } = useLocale();
  return (
    <>
      <TextVelmora look="textStrong">
        {`${getLocale('minSubscriptionCountryPeriodShort')} - ${printLeastDays()}`}
      </TextVelmora>
      <TextVelmora
        look="secondLine"
        locale="minSubscriptionCountryPeriodText"
        color={APP_COLORS.TEXT_DARK_GRAY_3}
      />
      {start && end && (
        <View style={styles.period}>
          <ChosenPeriod from={start} till={end} dash=" — ">
            {bonusMileage && (
              <BonusMileageLabel
                bonusMileage={bonusMileage}
                oldMileage={daysBetween(start, end) * COUNTRY_DAILY_MILEAGE}
              />
            )}
          </ChosenPeriod>
        </View>
      )}
    </>
  );
}

/**
 * Unlike in `DailyPeriod`, both ends are required here. The caller checks them before it draws
 * these texts.
 */
type HourTextsProps = { start: ClockTime; end: ClockTime; hour: number };

function HourTexts({ start, end, hour }: HourTextsProps) {
  const { getLocale, lang } = useLocale();
  const city = useAppSelector(selectUserCity);
  const timezone = useAppSelector(selectUserTimezone);
  // The spaces never break, so each end stays whole and the line breaks only after the dash. With
  // hour 10 both ends finish in "10:00".
  const print = (day: ClockTime) => `${printDay(day, lang)} ${hour}:00`.replaceAll(' ', NBSP);
  return (
    <>
      <TextVelmora look="text" locale="time_start_session_description" />
      <View style={styles.caption}>
        <TextLine text={getLocale('time_start_end_session')} />
      </View>
      <TextVelmora look="pageTitle">{`${print(start)} —\n${print(end)}`}</TextVelmora>
      <DealerTime city={city} timezone={timezone} look="secondLine" />
    </>
  );
}

/**
 * There is nothing to do on the calendar without cars, so both ways of closing this notice also
 * leave the screen.
 */
function NoCarsNotice({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { getLocale } = useLocale();
  // `isOpen` stays true after closing, because the busy days don't change. Without this flag the
  // notice would remain open while the screen is being left.
  const [isRead, setIsRead] = useState(false);
  function close() {
    setIsRead(true);
    onClose();
  }
  return (
    <ModalWindow
      modalVisible={isOpen && !isRead}
      modalClose={close}
      title={getLocale('country_not_available_cars_title')}
      text={getLocale('country_not_available_cars_text')}
      buttonText={getLocale('ok')}
      onButtonPress={close}
    />
  );
}

const styles = StyleSheet.create({
  period: { marginTop: scaleHorizontal(12) },
  // The line is inset by as much; here it is as wide as the texts.
  caption: { marginHorizontal: scaleHorizontal(-4) },
  hours: { flex: 1, justifyContent: 'center' },
  wheel: { paddingTop: 0, paddingBottom: 0, paddingHorizontal: PAGE_PADDING },
});
