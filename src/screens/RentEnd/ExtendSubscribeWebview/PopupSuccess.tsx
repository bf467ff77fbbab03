/*
 * Tells of a successful extension in a dialog with a single button. The length in months and the
 * new end are each shown only if given, so the same dialog serves subscriptions by months and by
 * days.
 */
import { formatDateWithMonthNames } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { modifyMonths } from '@/base/plurals';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

type PopupSuccessProps = {
  /** How many months the subscription lasts now. A daily one has none. */
  newPeriod?: number;
  /**
   * May be missing even after a success; the line with the day is then left out.
   */
  newEnd?: ClockTime;
  /**
   * Called by the button; what happens next is up to the parent.
   */
  modalClose: () => void;
};

/** The subscription has become longer. */
export function PopupSuccess({ newPeriod, newEnd, modalClose }: PopupSuccessProps) {
  const { getLocale, lang } = useLocale();
  // A newPeriod of 9 gives "9 months", and the text under the title appears only along with it.
  return (
    <DialogCard
      title="extend_subscribe_period_header"
      text={newPeriod ? 'extend_subscribe_period_text' : undefined}
      buttons={<StepButton kind="side" locale="well" onPress={modalClose} />}
    >
      {newPeriod && (
        <TextVelmora look="bannerTitle" position="center">
          {`${newPeriod} ${modifyMonths(newPeriod, getLocale)}`}
        </TextVelmora>
      )}
      {newEnd && (
        <TextVelmora look="textStrong" position="center">
          {`${getLocale('to')} ${formatDateWithMonthNames(newEnd, lang)}`}
        </TextVelmora>
      )}
    </DialogCard>
  );
}
