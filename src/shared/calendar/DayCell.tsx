import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GestureResponderEvent } from 'react-native';
import type { DateData } from 'react-native-calendars/src/types';

import { addDays, formatDateWithMonthNames, readClock } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** What a calendar shows of a day. */
export type DayLook = {
  /**
   * "first", "inside" and "last" belong to the chosen period, "paid" to one that is paid for. "chosen" is a single day,
   * "present" the one that a choice would replace.
   */
  place?: 'first' | 'inside' | 'last' | 'paid' | 'present' | 'chosen';
  /** It can be chosen. The others are pale. */
  isFree?: boolean;
  /** Pale days may take presses too, to say why they can't be chosen. */
  isPressable?: boolean;
};

/** The days of a period lie on one band when they are "round" or "square", "discs" each by themselves. */
export type DayShape = 'round' | 'square' | 'discs';

type Days = {
  today: ClockTime;
  /** The Monday with which the calendar begins: earlier weeks have nothing to choose. */
  firstShown: ClockTime;
  getLook: (day: ClockTime) => DayLook;
  onPress: (day: ClockTime, event: GestureResponderEvent) => void;
  shape: DayShape;
};

/** Leads past the calendar's library, which has no reason then to draw its months again after a press. */
export const DaysContext = createContext<Days | null>(null);

export const WEEK_HEIGHT = scaleHorizontal(46);

/** A day of the calendar, as its library asks for it. */
export function DayCell({ date }: { date?: DateData }) {
  const days = useContext(DaysContext);
  const { getLocale, lang } = useLocale();
  if (!days || !date || date.dateString < days.firstShown) return null;

  const { today, getLook, onPress, shape } = days;
  const day = date.dateString;
  const { place, isFree, isPressable } = getLook(day);
  const isChosen = place === 'first' || place === 'last' || place === 'chosen';
  /** A press only says why. Keyboards pass over it, as there may be weeks of them. */
  const isPale = isPressable && !isFree && !place;
  const name = formatDateWithMonthNames(day, lang);
  const borderRadius = shape === 'square' ? scaleHorizontal(4) : DISC / 2;
  const usualColor = isFree ? APP_COLORS.MAIN_DARK : APP_COLORS.LIGHT_GRAY;
  return (
    <Touchable
      disabled={!isPressable && !isChosen}
      accessibilityLabel={isPale ? `${name}, ${getLocale('unavailable')}` : name}
      focusable={!isPale}
      aria-selected={isChosen || place === 'inside'}
      style={styles.cell}
      onPress={(event) => isPressable && onPress(day, event)}
    >
      {shape !== 'discs' && <Band day={day} getLook={getLook} borderRadius={borderRadius} />}
      <View style={[styles.disc, { borderRadius }, place && places[place]]}>
        <TextVelmora
          font="VelmoraSansHeadRegular"
          size={16}
          color={(place && numberColors[place]) ?? (day === today ? APP_COLORS.VELMORA_BLUE : usualColor)}
        >
          {date.day}
        </TextVelmora>
      </View>
    </Touchable>
  );
}

type BandProps = { day: ClockTime; getLook: (day: ClockTime) => DayLook; borderRadius: number };

/** The part of a period's ground that lies under one day. It ends, rounded, with each week and month. */
function Band({ day, getLook, borderRadius }: BandProps) {
  const [before, after] = [addDays(day, -1), addDays(day, 1)];
  const comesOn = getIsJoined(getLook(before), getLook(day));
  const goesOn = getIsJoined(getLook(day), getLook(after));
  if (!comesOn && !goesOn) return null;

  const weekday = readClock(day).getUTCDay();
  const startsHere = !comesOn || weekday === 1 || day.endsWith('-01');
  const endsHere = !goesOn || weekday === 0 || after.endsWith('-01');
  return (
    <View
      style={[
        styles.band,
        comesOn ? styles.fromLeft : styles.fromDisc,
        goesOn ? styles.toRight : styles.toDisc,
        startsHere && { borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius },
        endsHere && { borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius },
      ]}
    />
  );
}

const getIsJoined = ({ place: left }: DayLook, { place: right }: DayLook) =>
  (left === 'first' || left === 'inside') && (right === 'inside' || right === 'last');

const DISC = scaleHorizontal(34);

const numberColors = {
  first: APP_COLORS.VELMORA_BLUE,
  inside: APP_COLORS.MAIN_DARK,
  last: APP_COLORS.WHITE,
  paid: APP_COLORS.VELMORA_BLUE,
  present: undefined,
  chosen: APP_COLORS.VELMORA_BLUE,
};

const places = StyleSheet.create({
  first: { borderWidth: 2, borderColor: APP_COLORS.VELMORA_BLUE, backgroundColor: APP_COLORS.WHITE },
  inside: { backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  last: { backgroundColor: APP_COLORS.VELMORA_BLUE },
  paid: { backgroundColor: APP_COLORS.LIGHT_BLUE },
  present: { borderWidth: 1, borderColor: APP_COLORS.VELMORA_BLUE, borderRadius: scaleHorizontal(6) },
  chosen: { borderWidth: 1, borderColor: APP_COLORS.VELMORA_BLUE, borderRadius: scaleHorizontal(8) },
});

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', height: WEEK_HEIGHT },
  disc: { alignItems: 'center', justifyContent: 'center', width: DISC, height: DISC },
  band: { position: 'absolute', height: DISC, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  fromLeft: { left: 0 },
  fromDisc: { left: '50%', marginLeft: -DISC / 2 },
  toRight: { right: 0 },
  toDisc: { right: '50%', marginRight: -DISC / 2 },
});
