/*
 * Draws a round calendar button and keeps the state of the sheet that it opens. A press is
 * reported through `onPress` before the sheet opens. A chosen period closes the sheet and then
 * goes to `onPeriodSelect`, while closing without a choice reports nothing.
 */
import Calendar from 'lucide-react-native/icons/calendar';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { APP_COLORS } from '../APP_COLORS';
import { APP_TOUCHABLE_ACTIVE_OPACITY } from '../constants';
import { KitPressable } from '../KitPressable';
import type { IPeriod } from './IPeriod';
import { PickerSheet } from './PickerSheet';

type CalendarButtonProps = {
  minimumDate?: Date;
  /**
   * Without it the sheet offers days up to now.
   */
  maximumDate?: Date;
  onPeriodSelect?: (period: IPeriod) => void;
  /**
   * Comes with every press, before anything has been chosen. `CalendarPicker` uses it to clear the
   * current period.
   */
  onPress?: () => void;
};

/** Opens the sheet in which any period can be chosen. */
export function CalendarButton({ minimumDate, maximumDate, onPeriodSelect, onPress }: CalendarButtonProps) {
  const { getLocale } = useLocale();
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  return (
    <>
      <KitPressable
        accessibilityLabel={getLocale('select_trip_period')}
        style={({ pressed }) => [styles.button, pressed && { opacity: APP_TOUCHABLE_ACTIVE_OPACITY }]}
        onPress={() => {
          onPress?.();
          setIsSheetVisible(true);
        }}
      >
        <Calendar size={scaleHorizontal(20)} color={APP_COLORS.VIN_TEXT_LIGHT_GRAY} />
      </KitPressable>
      <PickerSheet
        isVisible={isSheetVisible}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onClose={() => setIsSheetVisible(false)}
        onSelect={(period) => {
          // The sheet does not close itself after a choice but waits for `isVisible`, so this has
          // to happen even when nobody listens to `onPeriodSelect`.
          setIsSheetVisible(false);
          onPeriodSelect?.(period);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    ...scaleCircle(40),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: scaleHorizontal(8),
    backgroundColor: APP_COLORS.BACKGROUND_GRAY_2,
  },
});
