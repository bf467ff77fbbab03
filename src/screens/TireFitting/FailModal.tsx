/*
 * Tells the customer why a press came to nothing, with one pair of texts for a missing connection
 * and another for everything else. The caller owns the problem: setting it opens the dialog, and
 * onClose has to clear it, since the button and a dismissal do nothing but call it.
 */
import { StyleSheet, View } from 'react-native';

import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { ActionProblem } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { FlatTire } from './pictures/FlatTire';

type FailModalProps = {
  /** Why nothing came of a press. Without one, the dialog is closed. */
  problem?: ActionProblem;
  onClose: () => void;
};

export function FailModal({ problem, onClose }: FailModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={Boolean(problem)}
      modalClose={onClose}
      Content={() => <FailModalContent isOffline={problem === 'offline'} />}
      buttonText={getLocale('ok')}
      onButtonPress={onClose}
    />
  );
}

/**
 * Any problem other than "offline" gets the general texts, and so does an absent one.
 */
const FailModalContent = ({ isOffline }: { isOffline: boolean }) => (
  <View style={styles.content}>
    <View style={styles.picture}>
      <FlatTire />
    </View>
    <TextVelmora look="dialogTitle" locale={isOffline ? 'no_internet' : 'fail_modal_title'} />
    <TextVelmora look="text" locale={isOffline ? 'check_connection' : 'fail_modal_text'} />
  </View>
);

/**
 * Both sides of the picture use the horizontal scale, which keeps it square.
 */
const styles = StyleSheet.create({
  content: { gap: scaleVertical(12) },
  picture: { alignSelf: 'center', width: scaleHorizontal(150), height: scaleHorizontal(150) },
});
