import { modifyMonths } from '@/base/plurals';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

type PopupSuccessProps = {
  /** How many months the subscription lasts now. */
  newPeriod: number;
  modalClose: () => void;
};

/** The subscription has become longer. */
export function PopupSuccess({ newPeriod, modalClose }: PopupSuccessProps) {
  const { getLocale } = useLocale();
  return (
    <DialogCard
      title="extend_subscribe_period_header"
      text="extend_subscribe_period_text"
      buttons={<StepButton kind="side" locale="well" onPress={modalClose} />}
    >
      <TextVelmora look="bannerTitle" position="center">
        {`${newPeriod} ${modifyMonths(newPeriod, getLocale)}`}
      </TextVelmora>
    </DialogCard>
  );
}
