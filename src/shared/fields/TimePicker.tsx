/*
 * Offers hours on a wheel and reports the chosen one. The wheel, a screen reader's gestures and
 * the arrow keys all end in `setHour`, and a single effect then tells the owner, so no path calls
 * `onConfirm` by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { getStepProps } from '@/shared/getStepProps';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { haptics } from '@platform/haptics';
import { WheelPicker } from '@platform/WheelPicker';

type TimePickerProps = {
  minHour: number;
  /** It is offered too. */
  maxHour: number;
  hourInterval?: number;
  /** Where the wheel starts. From then on only the customer turns it. */
  selectedHour: number;
  /** How many hours are in sight. */
  rows?: number;
  /** Gets the starting hour at once, then each one on which the wheel comes to rest. */
  onConfirm?: (hour: number) => void;
  itemStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A wheel with the full hours of a day. */
export function TimePicker({
  minHour,
  maxHour,
  hourInterval = 1,
  selectedHour,
  rows = 5,
  onConfirm,
  itemStyle,
  containerStyle,
}: TimePickerProps) {
  const { getLocale } = useLocale();
  const [hour, setHour] = useState(selectedHour);
  // Calls the latest `onConfirm` without being a dependency of the effect. An owner may therefore
  // pass a new function on each render and not be told the same hour again.
  const confirm = useEffectEvent((value: number) => onConfirm?.(value));
  useEffect(() => confirm(hour), [hour]);

  // From 8 to 20 by 3 gives 12 / 3 + 1 = 5 hours: 8, 11, 14, 17 and 20. By 5 it gives 3, and the
  // last is 18, as no step lands on 20. A `maxHour` below `minHour` gives 0, and no wheel is
  // drawn.
  const count = Math.max(0, Math.floor((maxHour - minHour) / hourInterval) + 1);
  const items = Array.from({ length: count }, (_, index) => {
    const value = minHour + index * hourInterval;
    return { value, label: `${value} : 00` };
  });

  // Steps go along `items`, not along the clock, so with an interval of 3 one step from 8 leads to
  // 11. Past either end there is no item, and the hour stays.
  function turn(steps: number) {
    const place = items.findIndex(({ value }) => value === hour);
    const next = items[place + steps];
    if (next) setHour(next.value);
  }

  return (
    <View
      {...getStepProps(turn)}
      accessibilityLabel={getLocale('start_hour')}
      aria-valuemin={minHour}
      aria-valuemax={maxHour}
      aria-valuenow={hour}
      aria-valuetext={`${hour}:00`}
      style={[styles.row, containerStyle]}
    >
      {count > 0 && (
        <WheelPicker
          data={items}
          value={hour}
          itemHeight={scaleHorizontal(56)}
          visibleItemCount={rows}
          width="100%"
          itemTextStyle={[styles.hour, itemStyle]}
          onValueChanging={haptics.lightImpact}
          onValueChanged={({ item }) => setHour(item.value)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingTop: scaleVertical(20),
    paddingBottom: scaleVertical(180),
    backgroundColor: APP_COLORS.WHITE,
  },
  hour: {
    ...velmoraTextFont.VelmoraSansTextMedium,
    fontSize: scaleFontSize(36),
    color: APP_COLORS.MAIN_DARK,
  },
});
