import { StepButton } from '@/shared/buttons/StepButton';

type CarTakenProps = {
  /** The key of what has happened. */
  locale: 'already_booked' | 'car_not_available';
  /** Orders it once more: it may be free again. */
  onRetry?: () => void;
  /** Leads back to the cars that can be had. */
  onChooseAnother: () => void;
};

/** Somebody else was quicker. Stands in place of the button that would have led on. */
export const CarTaken = ({ locale, onRetry, onChooseAnother }: CarTakenProps) => (
  <>
    <StepButton disabled={!onRetry} locale={locale} onPress={onRetry} />
    <StepButton kind="out" locale="choose_another_car" onPress={onChooseAnother} />
  </>
);
