/*
 * Fills the shared dialog with the words for a cancellation. Confirming only calls onButtonPress:
 * the dialog stays until the caller changes visible, which leaves time to show loading. The second
 * button and a dismissal both end in onClose.
 */
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

type CancelModalProps = {
  visible: boolean;
  loading?: boolean;
  onButtonPress: () => void;
  onClose: () => void;
};

/** Asks before an appointment, or the way to one, is given up. */
export function CancelModal({ visible, loading, onButtonPress, onClose }: CancelModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onClose}
      title={getLocale('cancellation_of_application')}
      text={getLocale('want_to_cancel_tire')}
      buttonText={getLocale('yes_i_want_to')}
      loading={loading}
      onButtonPress={onButtonPress}
      transparentButtonText={getLocale('back')}
      onTransparentButtonPress={onClose}
    />
  );
}
