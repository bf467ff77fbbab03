import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

type PreOrderModalProps = {
  modalVisible: boolean;
  /** The back key. */
  modalClose: () => void;
  /** The customer agrees. */
  onMainButtonPress: () => void;
  onTransparentButtonPress: () => void;
};

/** What a customer accepts who orders a car that is not there yet. */
export function PreOrderModal({ onMainButtonPress, ...rest }: PreOrderModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      {...rest}
      title={getLocale('pre_order_conditions')}
      text={getLocale('pre_order_conditions_text')}
      buttonText={getLocale('pre_order_agree')}
      onButtonPress={onMainButtonPress}
      transparentButtonText={getLocale('cancel')}
    />
  );
}
