/*
 * Asks for confirmation before the game is left. Cancelling and closing the window share
 * onHideModal, so neither of them calls onRefuse. The component keeps no state: the caller decides
 * when the window shows and when its button is loading.
 */
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

type ModalConfirmDeclineProps = {
  visible: boolean;
  /** The player is leaving. */
  isRunning: boolean;
  onRefuse: () => void;
  onHideModal: () => void;
};

/** Whoever leaves the game loses what they have driven for. */
export function ModalConfirmDecline({ visible, isRunning, onRefuse, onHideModal }: ModalConfirmDeclineProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onHideModal}
      title={getLocale('stop_play')}
      text={getLocale('stop_play_desc')}
      buttonText={getLocale('refuse')}
      loading={isRunning}
      onButtonPress={onRefuse}
      transparentButtonText={getLocale('cancel')}
      onTransparentButtonPress={onHideModal}
    />
  );
}
