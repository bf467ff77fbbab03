import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

type NotifyModalProps = { modalVisible: boolean; modalClose: () => void; onNotify: () => void };

/** A car is not there: the customer may ask to be told when it is. */
export function NotifyModal({ modalVisible, modalClose, onNotify }: NotifyModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={modalVisible}
      modalClose={modalClose}
      title={getLocale('notify_about_car')}
      text={getLocale('notify_about_car_text')}
      buttonText={getLocale('notify')}
      onButtonPress={onNotify}
      transparentButtonText={getLocale('cancel')}
      onTransparentButtonPress={modalClose}
    />
  );
}
