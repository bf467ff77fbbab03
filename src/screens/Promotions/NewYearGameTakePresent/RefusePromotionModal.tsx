/*
 * Asks whether the prize is really to be given up, and leaves the rest to the caller. Both "no"
 * and closing the window call onClose, while refusing calls onRefuse alone, so that handler has to
 * hide the window itself.
 */
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

type RefusePromotionModalProps = { visible: boolean; onClose: () => void; onRefuse: () => void };

export function RefusePromotionModal({ visible, onClose, onRefuse }: RefusePromotionModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onClose}
      title={getLocale('refuse_promocode')}
      text={getLocale('refuse_promocode_desc')}
      buttonText={getLocale('no')}
      onButtonPress={onClose}
      transparentButtonText={getLocale('refuse')}
      onTransparentButtonPress={onRefuse}
    />
  );
}
