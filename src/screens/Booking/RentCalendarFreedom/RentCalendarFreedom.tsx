/*
 * Lets the customer pick the day on which a monthly rent starts, above a calendar strip that sums
 * up the order. The hook supplies everything: the order and bonus days are used for the strip,
 * isBooking and goOn drive the continue button, and the rest of its result is spread into
 * StartCalendar unchanged. Renaming a field in the hook's result therefore changes the calendar's
 * props as well.
 */
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import type { ScreenProps } from '@/base/ScreenProps';
import { StartCalendar } from '@/shared/calendar/StartCalendar';
import { Loading } from '@/shared/Loading';
import { OrderStrip } from '@/shared/rents/OrderStrip';
import { Fact } from '@/shared/rows/Fact';
import { getFormattedDaysBenefit } from '@/shared/texts/getFormattedBenefit';
import { Price } from '@/shared/texts/Price';
import { useLocale } from '@packages/localisation';

import { useRentCalendarFreedom } from './useRentCalendarFreedom';

/** The first day of a monthly rent. */
export function RentCalendarFreedom(props: ScreenProps<'RentCalendarFreedom'>) {
  const { getLocale } = useLocale();
  const { order, loading, bonusDays, isBooking, goOn, ...calendar } = useRentCalendarFreedom(props);

  // Without the restrictions no day can be judged, so a problem in loading them replaces the
  // calendar.
  if (loading.problem) return <Loading {...loading} />;
  // An unknown period counts as 0 and hides its fact. A period of 12 gets the one-year text, while
  // 6 gives the number with the matching plural of the month word.
  const months = order.period ?? 0;
  return (
    <StartCalendar {...calendar} hasCar hint="start_date_hint" isSending={isBooking} onContinue={goOn}>
      <OrderStrip picture={order.color?.image}>
        {months > 0 && (
          <Fact isInLine label="period">
            {months === 12
              ? getLocale('freedom_subtitle_1_year')
              : `${months} ${declOfNum(months, getLocalizedDeclMonths())}`}
          </Fact>
        )}
        {bonusDays !== undefined && (
          <Fact isInLine label="bonus">{`+ ${getFormattedDaysBenefit({ count: bonusDays })}`}</Fact>
        )}
        <Fact isInLine label="total">
          <Price sum={order.price ?? 0} per="a_month" />
        </Fact>
      </OrderStrip>
    </StartCalendar>
  );
}
