import { useNavigation } from '@react-navigation/native';

import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useAction } from '@/shared/useAction';
import { leaveNewYearGame } from '@/store/newYearGame/playerActions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';

type ModalConfirmDeclineProps = { visible: boolean; onHideModal: () => void };

export function ModalConfirmDecline({ visible, onHideModal }: ModalConfirmDeclineProps) {
  const { getLocale } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { run: refuse, isRunning } = useAction(() => dispatch(leaveNewYearGame()).unwrap(), {
    onDone() {
      onHideModal();
      navigation.navigate('SwitchDrivingList');
    },
  });
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onHideModal}
      title={getLocale('stop_play')}
      text={getLocale('stop_play_desc')}
      buttonText={getLocale('refuse')}
      loading={isRunning}
      onButtonPress={() => void refuse()}
      transparentButtonText={getLocale('cancel')}
      onTransparentButtonPress={onHideModal}
    />
  );
}
