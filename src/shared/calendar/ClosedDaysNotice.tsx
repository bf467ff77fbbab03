import type { ClockTime } from '@/base/days';
import { isNewYearHolidays, renderHolidayDates } from '@/base/holidays';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { RentCalendarModal } from '@/shared/dialogs/RentCalendarModal';
import { useLocale } from '@packages/localisation';

type ClosedDaysNoticeProps = {
  /** All of them are named, whichever was pressed. */
  closedDays: readonly ClockTime[];
  /** The one that was pressed opens the notice. */
  pressedDay: ClockTime | undefined;
  onClose: () => void;
};

/** Says on which days no rent starts, and from when it does again. */
export function ClosedDaysNotice({ closedDays, pressedDay, onClose }: ClosedDaysNoticeProps) {
  const { lang } = useLocale();
  return (
    <ExtendedModal visible={pressedDay !== undefined} animationType="fade" onRequestClose={onClose}>
      <RentCalendarModal
        dates={renderHolidayDates(closedDays, lang, pressedDay)}
        holidayText={isNewYearHolidays(closedDays)}
        onPress={onClose}
      />
    </ExtendedModal>
  );
}
