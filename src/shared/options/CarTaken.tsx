import { StepButton } from '@/shared/buttons/StepButton';

type CarTakenProps = {
  /** The key of what has happened. */
  locale: 'already_booked' | 'car_not_available';
  /** Leads back to the cars that can be had. */
  onChooseAnother: () => void;
};

/** Somebody else was quicker. Stands in place of the button that would have led on. */
export const CarTaken = ({ locale, onChooseAnother }: CarTakenProps) => (
  <>
    <StepButton disabled locale={locale} />
    <StepButton kind="out" locale="choose_another_car" onPress={onChooseAnother} />
  </>
);
