/*
 * Lays the calendar button and the period tags in a row that scrolls sideways.
 * `usePeriodSelection` knows the periods and which is current; tags and calendar both report to
 * it, and it receives `onPeriodSelect` for the caller.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { CalendarButton } from './CalendarButton';
import type { IPeriod } from './IPeriod';
import { PeriodTag } from './PeriodTag';
import { usePeriodSelection } from './usePeriodSelection';

type CalendarPickerProps = {
  /**
   * The two limits go to the calendar only. The presets take no notice of them.
   */
  minimumDate?: Date;
  maximumDate?: Date;
  onPeriodSelect?: (period: IPeriod) => void;
};

/** A row of periods to choose from. The calendar at its beginning offers any other. */
export function CalendarPicker({ minimumDate, maximumDate, onPeriodSelect }: CalendarPickerProps) {
  // Opening the calendar already clears the period, so closing the sheet without a choice does not
  // bring the former one back.
  const selection = usePeriodSelection(onPeriodSelect);
  // A period without a start time gets no tag.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <CalendarButton
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onPress={selection.onClearPeriod}
        onPeriodSelect={selection.onSetCalendarPeriod}
      />
      {Object.entries(selection.periods).map(
        ([key, { name, startTimestamp, endTimestamp }]) =>
          startTimestamp && (
            <PeriodTag
              key={key}
              value={key}
              text={name}
              textActive={selection.formatPeriodName(startTimestamp, endTimestamp, true)}
              active={key === selection.currentPeriod}
              onSelect={selection.onPresetPeriod}
            />
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center' } });
