/*
 * Puts the question in a window whose visibility and progress the caller holds. The "back" button
 * and the window's own dismissal both end in `onClose`, so the caller decides in one place whether
 * it may go away.
 */
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

type CloseModalProps = {
  visible: boolean;
  loading: boolean;
  onButtonPress: () => void;
  onClose: () => void;
};

/** Asks whether the tires have been changed. */
export function CloseModal({ visible, loading, onButtonPress, onClose }: CloseModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onClose}
      text={getLocale('can_be_closed')}
      buttonText={getLocale('yes_can')}
      loading={loading}
      onButtonPress={onButtonPress}
      transparentButtonText={getLocale('back')}
      onTransparentButtonPress={onClose}
    />
  );
}
