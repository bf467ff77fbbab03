/*
 * Lets a company choose the first day of its rent and works out the last one from the period. Both
 * days travel on in the route parameters, together with the tariff and the fleet. The next screen
 * is the map, or the options page if a dealership is already known.
 */
import { getCalendarRestrictions } from '@/api/driving';
import { addMonths } from '@/base/days';
import type { ClockTime } from '@/base/days';
import type { ScreenProps } from '@/base/ScreenProps';
import { FLEETS, TARIFFS_IDS } from '@/base/tariffs';
import { StartCalendar } from '@/shared/calendar/StartCalendar';
import { getMonthAheadRule } from '@/shared/calendar/startRules';
import { useLookAtClock } from '@/shared/calendar/useLookAtClock';
import { useAnswer } from '@/shared/useAnswer';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** The first day of a company's rent. */
export function OrgRentCalendar({ navigation, route }: ScreenProps<'OrgRentCalendar'>) {
  // `park` is present when the options page sends the customer here with its own parameters, and
  // the map is skipped then.
  const { park, period = 12 } = route.params;
  const timezone = useAppSelector(selectUserTimezone);
  const { answer: restrictions } = useAnswer(getCalendarRestrictions, []);
  useLookAtClock();

  // Serves both the calendar and `selectedTill`, so the end that is passed on follows the same
  // rule as the calendar's.
  const getEnd = (start: ClockTime) => addMonths(start, period);
  return (
    <StartCalendar
      rule={getMonthAheadRule(timezone)}
      closedDays={restrictions?.restrictedFreedomDates}
      getEnd={getEnd}
      onContinue={(start) =>
        navigation.navigate(park ? 'OrgRentOptions' : 'OrgRentMap', {
          ...route.params,
          selectedFrom: start,
          selectedTill: getEnd(start),
          typeOrder: TARIFFS_IDS.FREEDOM,
          fleet: FLEETS.FREEDOM,
          period,
        })
      }
    />
  );
}
