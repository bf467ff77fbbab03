/*
 * Puts a title, a message and up to two buttons into an `ExtendedModal`, inside one press area
 * that spans the dialog. That area and the back key share `clickClose`, while a button runs its
 * own `click`. The dialog holds no state, so it stays until the caller changes `visible`.
 */
import { View } from 'react-native';

import { styles } from '@/base/look/styles';
import { Button } from '@/shared/buttons/Button';
import { PressArea } from '@/shared/buttons/PressArea';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { ExtendedModal } from './ExtendedModal';

/**
 * `visible` has to be true for the button to be drawn: an action with just a text and a `click`
 * does not appear.
 */
type ModalAction = { visible?: boolean; text: string; click: () => void };

/**
 * Neither button calls `clickClose`, so an action that should also close the dialog has to do so
 * in its `click`.
 */
type ModalVCProps = {
  visible?: boolean;
  title: string;
  message: string;
  successBtn?: ModalAction;
  cancelBtn?: ModalAction;
  /** A press anywhere outside the buttons, or the back key. */
  clickClose: () => void;
};

/** The compact dialog: a notice that leaves at a touch. */
export const ModalVC = ({ visible, title, message, successBtn, cancelBtn, clickClose }: ModalVCProps) => (
  <ExtendedModal visible={visible} animationType="fade" onRequestClose={clickClose}>
    <PressArea style={styles.touchableStyle} onPress={clickClose}>
      <View style={styles.viewStyle}>
        <TextVelmora accessibilityRole="header" style={styles.titleText}>
          {title}
        </TextVelmora>
        <TextVelmora style={styles.messageText}>{message}</TextVelmora>
        {successBtn?.visible && (
          <Button style={styles.buttonStyle} onPress={successBtn.click}>
            <TextVelmora style={styles.buttonText}>{successBtn.text}</TextVelmora>
          </Button>
        )}
        {cancelBtn?.visible && (
          <Touchable onPress={cancelBtn.click}>
            <TextVelmora style={styles.cancelBtnStyle}>{cancelBtn.text}</TextVelmora>
          </Touchable>
        )}
      </View>
    </PressArea>
  </ExtendedModal>
);
