/*
 * Tells the player of a prize in a modal window. It keeps no state: the caller opens it through
 * `visible`, and its button hands over to navigationResetToSwitchDrivingList.
 */
import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';

export function WinPromotionModal({ visible }: { visible: boolean }) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      title={getLocale('congratulations!')}
      text={getLocale('modal_priz_text_1')}
      buttonText={getLocale('modal_priz_button')}
      onButtonPress={navigationResetToSwitchDrivingList}
    />
  );
}
