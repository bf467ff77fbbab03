/*
 * Tells that the chosen day has no free hours and sends the customer back to pick another. The
 * button and a dismissal both just call onClose; hiding the dialog is up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { FullCalendar } from './pictures/FullCalendar';

type NoDateModalProps = { visible: boolean; onClose: () => void };

/** All hours of the chosen day are taken. */
export function NoDateModal({ visible, onClose }: NoDateModalProps) {
  const { getLocale } = useLocale();
  return (
    <ModalWindow
      modalVisible={visible}
      modalClose={onClose}
      Content={NoDateModalContent}
      buttonText={getLocale('choose_another_date')}
      onButtonPress={onClose}
    />
  );
}

/**
 * Needs no props, so the dialog gets the component itself, with the same identity on every render.
 */
const NoDateModalContent = () => (
  <View style={styles.content}>
    <View style={styles.picture}>
      <FullCalendar />
    </View>
    <TextVelmora look="text" locale="no_free_tire_date" />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: scaleVertical(16) },
  picture: { alignSelf: 'center', width: scaleHorizontal(90), height: scaleHorizontal(90) },
});
