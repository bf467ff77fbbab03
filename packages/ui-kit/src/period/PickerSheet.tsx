/*
 * Shows a bottom sheet with two days to set and turns them into a period in Unix seconds. `target`
 * says which of the two the date dialog is open for, and `takeDay` stores its answer. Nothing is
 * reported before the last button is pressed, which puts the two instants in order. The sheet
 * never hides itself: the parent does so through `isVisible`.
 */
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { DatePickerDialog } from '@platform/DatePickerDialog';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { AppBottomSheetModal } from '../AppBottomSheetModal';
import { DefaultButton } from '../DefaultButton';
import { RegularText } from '../RegularText';
import { parseTime } from './formatUnixTime';
import { arrangePeriod } from './IPeriod';
import type { IPeriod } from './IPeriod';
import { PickerButton } from './PickerButton';

dayjs.extend(utc);

type PickerSheetProps = {
  isVisible?: boolean;
  minimumDate?: Date;
  /** Now, unless another one is given. */
  maximumDate?: Date;
  /** The customer closed the sheet. */
  onClose?: () => void;
  /** The customer chose a period, and waits for `isVisible` to become false. */
  onSelect?: (period: IPeriod) => void;
};

/** Asks for the first and the last day of a period. */
export function PickerSheet({ isVisible = false, onClose, ...rest }: PickerSheetProps) {
  // A first guess. The form reports its real height once it is laid out, and that becomes the
  // sheet's single resting point.
  const [height, setHeight] = useState(320);
  return (
    <AppBottomSheetModal isVisible={isVisible} snapPoints={[height]} overDrag={false} onClose={onClose}>
      <PeriodForm
        {...rest}
        onClose={onClose}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      />
    </AppBottomSheetModal>
  );
}

type PeriodFormProps = Omit<PickerSheetProps, 'isVisible'> & {
  onLayout: (event: LayoutChangeEvent) => void;
};

/** Lives as long as the sheet is open, so every period begins with today. */
function PeriodForm({ minimumDate, maximumDate, onClose, onSelect, onLayout }: PeriodFormProps) {
  const { getLocale, lang } = useLocale();
  // Read once, so both bounds, the dialog's starting day and its default limit share one instant
  // however often the form renders.
  const [now] = useState(() => dayjs());
  // If neither day is changed, start and end are the same second, and the period has no length.
  const [start, setStart] = useState(now.unix());
  const [end, setEnd] = useState(now.unix());
  // Null means that no dialog is open.
  const [target, setTarget] = useState<'start' | 'end' | null>(null);

  // If the dialog returns 14:20 on 5 May, a start stays at 14:20, while an end moves to 23:59:59
  // of that day. The two are not compared here, so a start may lie after the end until
  // `arrangePeriod` swaps them.
  function takeDay(date: Date) {
    // Has to come before `endOf`, which must find the end of the day on the phone's clock and not
    // in UTC.
    const time = fromDialog(date);
    if (target === 'start') setStart(time.unix());
    if (target === 'end') setEnd(time.endOf('day').unix());
    setTarget(null);
  }
  return (
    <View style={styles.form} onLayout={onLayout}>
      <RegularText innerStyle={styles.title}>{getLocale('select_trip_period')}</RegularText>
      <View style={styles.bounds}>
        <PickerButton
          label={getLocale('from_period')}
          value={parseTime(start, 'DD.MM.YYYY')}
          style={styles.bound}
          onPress={() => setTarget('start')}
        />
        <PickerButton
          label={getLocale('to_period')}
          value={parseTime(end, 'DD.MM.YYYY')}
          style={styles.bound}
          onPress={() => setTarget('end')}
        />
      </View>
      {target && (
        <DatePickerDialog
          title={getLocale('сhoose_period')}
          value={toDialog(now.toDate())}
          minimumDate={minimumDate && toDialog(minimumDate)}
          maximumDate={toDialog(maximumDate ?? now.toDate())}
          locale={lang}
          confirmText={getLocale('confirm')}
          cancelText={getLocale('cancel')}
          onConfirm={takeDay}
          onCancel={() => setTarget(null)}
        />
      )}
      <DefaultButton
        isGestureHandlerNeeded
        title={getLocale('select')}
        action={() => (onSelect ? onSelect(arrangePeriod(start, end)) : onClose?.())}
      />
    </View>
  );
}

// The dialog speaks UTC. It gets what the phone's clock shows, or it would offer yesterday after midnight.
const toDialog = (date: Date) => dayjs(date).utc(true).toDate();
/**
 * The way back: the UTC reading is written out without a zone, and dayjs takes such text as local
 * time. At UTC+3, 00:30 on 5 May is 21:30 UTC on 4 May; `toDialog` makes it 00:30 UTC on 5 May,
 * and this returns 00:30 local time on 5 May. Fractions of a second are lost.
 */
const fromDialog = (date: Date) => dayjs(dayjs.utc(date).format('YYYY-MM-DDTHH:mm:ss'));

/**
 * Two bounds of 48% leave 4% of the row as the gap between them.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: scaleHorizontal(16), paddingBottom: scaleVertical(52) },
  title: {
    marginBottom: scaleVertical(16),
    fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR,
    fontSize: scaleFontSize(24),
    color: APP_COLORS.BLACK,
  },
  bounds: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: scaleVertical(32) },
  bound: { width: '48%' },
});
