/*
 * Draws seven equally wide buttons labelled with the dates counted from the start of the game. It
 * keeps no state: the caller says which day is selected and hears of each press, even on the day
 * already selected, which NewYearGameMap takes as a wish to load it again.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { formatMomentDate } from '@/base/phoneTime';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type SelectDaysProps = {
  /** Unix seconds. */
  gameStart: number;
  /** From 1. Later days can't be chosen yet. */
  currentDay: number;
  selectedDay: number;
  /**
   * Locks all seven buttons, past days included.
   */
  disabled: boolean;
  onSelect: (day: number) => void;
};

/** The seven days of the game. */
export const SelectDays = ({ gameStart, currentDay, selectedDay, disabled, onSelect }: SelectDaysProps) => (
  <View style={styles.row}>
    {[1, 2, 3, 4, 5, 6, 7].map((day) => {
      const isSelected = day === selectedDay;
      // The current day counts as old too: with currentDay 3, days 1 to 3 can be pressed and 4 to
      // 7 can't.
      const isOld = day <= currentDay;
      // The order of the styles matters: the selected day is usually an old one as well, and its
      // background has to come last to win.
      return (
        <Touchable
          key={day}
          aria-selected={isSelected}
          disabled={disabled || !isOld}
          style={[styles.day, isOld && styles.old, isSelected && styles.selected]}
          onPress={() => onSelect(day)}
        >
          <TextVelmora
            font="VelmoraSansHeadBold"
            size={13}
            color={isOld ? APP_COLORS.WHITE : undefined}
            numberOfLines={1}
          >
            {formatMomentDate((gameStart + (day - 1) * DAY) * 1000).slice(0, 5)}
          </TextVelmora>
        </Touchable>
      );
    })}
  </View>
);

/**
 * Seconds in a day. Day 1 is the start itself and day 3 lies two of these later; the sum is turned
 * into milliseconds for formatting, and the first five characters, such as 30.12, are the label.
 */
const DAY = 86_400;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleHorizontal(4) },
  day: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(36),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.LIGHT_BLUE_2,
  },
  old: { backgroundColor: APP_COLORS.GREEN_CYAN },
  selected: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
