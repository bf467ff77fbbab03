/*
 * Shows the time left of the paid period, with the dates under it, or a request to check the
 * phone's clock. `DateCard` compares the server's `now` with the phone once per answer and picks
 * one of the two views. `TimeBlock` then works out its texts from the rent's dates in the dealer's
 * time zone and draws itself again each minute, so the countdown moves without a new answer.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clock from 'lucide-react-native/icons/clock-4';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { checkTime } from '@/base/phoneTime';
import { isTariffFreedom } from '@/base/tariffs';
import { Quiet } from '@/shared/cards/Quiet';
import { Icon } from '@/shared/Icon';
import { DealerTime } from '@/shared/texts/DealerTime';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { useDrawingEachMinute } from '../useDrawingEachMinute';
import { getDurationText, isSubscriptionEnd, renderEndDate } from './rentClock';

type DateCardProps = { driving: Driving; dealerTimezone: number };

/** How much of the paid period is left. By a phone's wrong clock nobody can tell. */
export function DateCard(props: DateCardProps) {
  const { now } = props.driving;
  // Compared once for each answer: later the phone's clock has moved on, and the server's word is old.
  const [check, setCheck] = useState(() => compareClocks(now));
  // A new `now` sets the state during rendering, and React then renders again at once with the
  // fresh verdict. The condition is what ends this: after the update `check.now` equals `now`,
  // while an unconditional call would loop.
  if (check.now !== now) setCheck(compareClocks(now));

  return check.isWrong ? <TimeProblem /> : <TimeBlock {...props} />;
}

/**
 * `now` is kept beside the verdict so that the component can tell which answer it was made for. A
 * missing or zero `now` can't be compared and counts as a right clock.
 */
const compareClocks = (now: number | undefined) => ({ now, isWrong: Boolean(now) && checkTime(now!) });

const TimeProblem = () => (
  <TextVelmora
    font="VelmoraSansHeadRegular"
    size={16}
    lineHeight={22}
    position="center"
    locale="please_check_datetime"
  />
);

/**
 * It is a component of its own so that its hooks, the redraw each minute among them, run only when
 * the clock has passed the check.
 */
function TimeBlock({ driving, dealerTimezone }: DateCardProps) {
  useDrawingEachMinute();
  const { getLocale, lang } = useLocale();
  const { type_order: typeOrder, payed_dates, all_dates, dealer, isAdditionalDriver } = driving;
  // The end of the paid period, not of the whole rent, switches the heading and the icon.
  const isEnd = isSubscriptionEnd(payed_dates?.date_end, dealerTimezone);
  const endDate = all_dates?.date_end
    ? renderEndDate(all_dates.date_end, typeOrder, lang)
    : getLocale('unknown');
  // The two ends are compared below as printed texts, not as moments. If both print as the same
  // date, the "paid until" line is left out, since it would repeat the one under it. Without a
  // paid end there is nothing to print, and that line is missing too.
  const paidDate = payed_dates?.date_end && renderEndDate(payed_dates.date_end, typeOrder, lang);
  return (
    <View style={styles.block}>
      <TextVelmora
        font="VelmoraSansHeadBold"
        size={12}
        lineHeight={16}
        color={APP_COLORS.TEXT_DARK_GRAY_3}
        position="center"
        upperCase
        locale={isEnd ? 'subscription_was_autoextended' : 'until_the_end_of_the_subscription'}
      />
      <View style={styles.left}>
        <View style={styles.icon}>
          <Icon of={isEnd ? Clock : CalendarDays} size={17} />
        </View>
        <TextVelmora font="VelmoraSansHeadMedium" size={28} lineHeight={34}>
          {getDurationText(payed_dates?.date_end, dealerTimezone)}
        </TextVelmora>
      </View>
      {/* What is left above is of the paid period, the date below of the whole rent. */}
      {paidDate && paidDate !== endDate && (
        <TextVelmora font="VelmoraSansHeadMedium" size={16} lineHeight={22} position="center">
          {`${getLocale('paid_until')} ${paidDate}`}
        </TextVelmora>
      )}
      <TextVelmora font="VelmoraSansHeadMedium" size={16} lineHeight={22} position="center">
        {`${getLocale('to')} ${endDate}`}
      </TextVelmora>
      <DealerTime city={dealer?.city} timezone={dealerTimezone} />
      {isTariffFreedom(typeOrder) && !isAdditionalDriver && (
        <Quiet style={styles.hint}>
          <TextVelmora look="caption" position="center" locale="freedom_last_day_info" />
        </Quiet>
      )}
    </View>
  );
}

/**
 * The block centres its children, which would shrink the hint to the width of its text;
 * `alignSelf: 'stretch'` gives it the full width again.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  left: { marginTop: scaleVertical(16), marginBottom: scaleVertical(8) },
  // It hangs at the left of the number, which stands in the middle.
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: '100%',
    justifyContent: 'center',
    paddingRight: scaleHorizontal(10),
  },
  hint: { alignSelf: 'stretch', marginTop: scaleVertical(16), borderRadius: 8 },
});
