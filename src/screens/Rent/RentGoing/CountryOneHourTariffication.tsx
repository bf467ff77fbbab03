/*
 * Shows a dialog with the price of an hour, a note on the limit of hours and one button, whose
 * press goes to the owner. It has no state, and the price is a constant of this module.
 */
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';

/** A daily rent has run out, and every further hour is paid for. */
export const CountryOneHourTariffication = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <DialogCard
    title="subscribe_finish"
    text="charge_for_each_hour"
    buttons={<StepButton kind="side" locale="clear" onPress={onButtonPress} />}
  >
    <TextVelmora font="VelmoraSansHeadBold" size={32} lineHeight={40} color="#464673" position="center">
      {printPrice(HOUR_PRICE)}
    </TextVelmora>
    <TextVelmora look="text" locale="max_amount_hours_country" />
  </DialogCard>
);

/**
 * It may stand below the component because it is read during rendering, after the whole module has
 * been evaluated.
 */
const HOUR_PRICE = 450;
