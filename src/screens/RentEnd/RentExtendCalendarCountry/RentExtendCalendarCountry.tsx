/*
 * Loads the terms of an extension together with the paid period, and turns them into a map from
 * each possible last day to its added days and daily price. That map decides which chips and
 * calendar days can be pressed, how far the calendar reaches and what the facts show. The only
 * state of the screen is the pressed day; the rest is derived anew on each render, so a reload can
 * withdraw a choice. Continuing passes the chosen day and the sum on to the terms.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getTerms } from '@/api/prolongation';
import type { VehicleId } from '@/api/VehicleId';
import { addDays, cityToday, formatDateWithMonthNames, monthsBetween, toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import { COUNTRY_DAILY_MILEAGE } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { TARIFFS } from '@/base/tariffs';
import { Touchable } from '@/shared/buttons/Touchable';
import { CalendarPage } from '@/shared/calendar/CalendarPage';
import { ContinueBar } from '@/shared/calendar/ContinueBar';
import type { DayLook } from '@/shared/calendar/DayCell';
import { PeriodCalendar } from '@/shared/calendar/PeriodCalendar';
import type { PeriodCalendarMethods } from '@/shared/calendar/PeriodCalendar';
import { UnfoldingBlock } from '@/shared/calendar/UnfoldingBlock';
import { Notice } from '@/shared/cards/Notice';
import { Quiet } from '@/shared/cards/Quiet';
import { Total } from '@/shared/cards/Total';
import { Loading } from '@/shared/Loading';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';

import { NoExtension } from '../NoExtension';
import { getExtensions } from './getExtensions';
import type { Extension } from './getExtensions';

/** Further days that can be chosen without a look at the months. */
const QUICK_CHOICES = [1, 2, 7];

/** Lets the customer choose a later last day for a rent by the day. The terms come next. */
export function RentExtendCalendarCountry({ navigation, route }: ScreenProps<'RentExtendCalendarCountry'>) {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  // Needed only for the reach of the calendar, which counts from the first of this month: on
  // 2026-03-20, a last day of 2026-05-05 is counted from 2026-03-01.
  const today = cityToday(useAppSelector(selectUserTimezone));
  // Whatever the hook returns beside the answer and the reload goes to the loading view untouched.
  const { answer, reload, ...loading } = useAnswer(() => getOffer(vehicleID), [vehicleID]);
  useOnReturn(reload); // the rent may be longer by now
  // Holds the press, not a valid choice: it survives a reload and has to be looked up in the
  // extensions before use.
  const [pressedDay, setPressedDay] = useState<ClockTime>();
  const calendar = useRef<PeriodCalendarMethods>(null);

  if (!answer) return <Loading {...loading} />;
  // The period from the route steps in only when the service's answer has none.
  const { terms, refusal, paidPeriod = route.params } = answer;
  const extensions = terms && getExtensions(terms, paidPeriod);
  // Covers missing terms as well as an empty map. Everything below relies on at least one
  // extension, above all the search for the latest day, which takes the last of the sorted keys
  // without a check.
  if (!extensions?.size) return <NoExtension refusal={refusal} />;

  const first = toDay(paidPeriod.date_start);
  // Further days and their price are counted from this end. It may lie after the one in the route
  // once an extension has been paid for, and then the notice about the new end appears.
  const last = toDay(paidPeriod.date_end);
  const extension = pressedDay && extensions.get(pressedDay);
  // The day and its extension exist together or not at all, so the marks in the calendar, the
  // facts and the bar below change in step.
  const chosen = extension && pressedDay; // what has been loaded again may not offer it any more

  // Days compare correctly as plain strings, since year, month and day follow each other. With 5
  // to 8 March paid and 11 March chosen, 5 and 8 are 'first', 6 and 7 'paid', 9 and 10 'inside',
  // and 11 'last'.
  function getPlace(day: ClockTime): DayLook['place'] {
    if (day === first || day === last) return 'first';
    if (first < day && day < last) return 'paid';
    // Rules out the days before the rent and after the choice, so that the next line has to tell
    // only the end from the days between.
    if (!chosen || day < last || day > chosen) return undefined;
    return day === chosen ? 'last' : 'inside';
  }

  // Serves the chips and the calendar alike. Both let through only days that are in the
  // extensions, so the day is not checked again here.
  function choose(day: ClockTime) {
    setPressedDay(day);
    // Once the price has appeared above the months: it moves them, which would stop the scrolling.
    requestAnimationFrame(() => calendar.current?.scrollToDay(last));
  }

  return (
    <CalendarPage
      top={
        <View style={styles.top}>
          {last > toDay(route.params.date_end) && <LastExtension end={last} />}
          {chosen && extension && <ExtensionFacts until={chosen} {...extension} />}
          <View style={styles.chips}>
            {QUICK_CHOICES.map((count) => {
              // A chip means days after the paid end, not after today: with an end on 8 March, the
              // one for 7 stands for 15 March.
              const day = addDays(last, count);
              return (
                <Touchable
                  key={count}
                  disabled={!extensions.has(day)}
                  hitSlop={4}
                  style={[styles.chip, !extensions.has(day) && styles.notOffered]}
                  onPress={() => choose(day)}
                >
                  <TextVelmora look="secondLine" font="VelmoraSansTextMedium" color={APP_COLORS.VELMORA_BLUE}>
                    {`${count}  ${declOfNum(count, getLocalizedDeclDays())}`}
                  </TextVelmora>
                </Touchable>
              );
            })}
          </View>
        </View>
      }
    >
      <View style={styles.months}>
        <PeriodCalendar
          ref={calendar}
          shape="discs"
          futureScrollRange={countMonths(today, [...extensions.keys()].sort().at(-1)!)}
          getLook={(day) => ({
            place: getPlace(day),
            isFree: extensions.has(day),
            isPressable: extensions.has(day),
          })}
          onPress={choose}
        />
        {/* The months move after a choice: the second one of two quick presses would meet another day. */}
        {chosen && <PressGuard key={chosen} />}
      </View>
      <ContinueBar
        locale="extend"
        isShown={extension !== undefined}
        onPress={() =>
          navigation.navigate('ExtendSubscribeWebview', {
            tariff: TARIFFS.COUNTRY.ID,
            dateEnd: chosen,
            paidUntil: last,
            price: extension ? extension.days * extension.price : undefined,
          })
        }
      />
    </CalendarPage>
  );
}

/** What can be added, and to what. */
async function getOffer(vehicleID: VehicleId) {
  // The two requests run side by side, and a failure of either one fails the whole offer.
  const [terms, driving] = await Promise.all([getTerms(vehicleID), getDriving(vehicleID)]);
  // Terms are of no use without a good answer about the rent, because the paid end is what the
  // added days are counted from. The terms are spread, so a refusal in them reaches the screen
  // too.
  return terms && isGoodAnswer(driving) ? { ...terms, paidPeriod: driving.payed_dates } : undefined;
}

/** For who comes back from a payment whose page did not tell that it went through. */
function LastExtension({ end }: { end: ClockTime }) {
  const { getLocale, lang } = useLocale();
  // The day is put into the translated sentence in the place of its template's day parameter.
  const day = formatDateWithMonthNames(end, lang);
  return <Notice>{stringTemplateParser(getLocale('subscription_extended_until'), { day })}</Notice>;
}

/** From this month to that of a later day, at least to the next one. */
const countMonths = (today: ClockTime, day: ClockTime) =>
  Math.max(1, Math.floor(monthsBetween(`${today.slice(0, 7)}-01`, day)));

/**
 * The map's value plus its key, since an extension does not know its own last day.
 */
type ExtensionFactsProps = Extension & { until: ClockTime };

/** What the customer gets and pays. */
function ExtensionFacts({ until, days, price }: ExtensionFactsProps) {
  const { getLocale, lang } = useLocale();
  // Without a promotion for this tariff the bonus is 0, and the mileage label is left out.
  const dailyBonus = useAppSelector(selectPromoBonusMileage)?.COUNTRY ?? 0;
  return (
    <UnfoldingBlock>
      <View>
        <TextVelmora look="text">
          {`${getLocale('continuation')} ${formatDateWithMonthNames(until, lang, false)}`}
        </TextVelmora>
        <TextVelmora look="pageTitle" color={APP_COLORS.VELMORA_BLUE}>
          {`${days} ${declOfNum(days, getLocalizedDeclDays())}`}
        </TextVelmora>
      </View>
      {dailyBonus !== 0 && (
        <BonusMileageLabel bonusMileage={days * dailyBonus} oldMileage={days * COUNTRY_DAILY_MILEAGE} />
      )}
      <Quiet>
        <Total label="price" sum={days * price}>
          {`${days} * ${numberWithSpace(price)} =`.replaceAll(' ', NBSP)}
        </Total>
      </Quiet>
    </UnfoldingBlock>
  );
}

/**
 * The months take the height that is left over, and the chips share their row equally.
 */
const styles = StyleSheet.create({
  top: { gap: scaleHorizontal(16) },
  chips: { flexDirection: 'row', gap: scaleHorizontal(8) },
  chip: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(36),
    borderWidth: 1,
    borderColor: APP_COLORS.VELMORA_BLUE,
    borderRadius: scaleHorizontal(18),
  },
  notOffered: { opacity: 0.4 },
  months: { flex: 1 },
});
