/*
 * Shows a heading, an explanation and one button in a dialog without state of its own: the caller
 * decides through `visible` when it shows, and through `onPress` what the button does.
 */
import { StyleSheet } from 'react-native';

import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/** The receipt could not be sent to the customer's address. */
export const PaymentEmailModal = ({ visible, onPress }: { visible?: boolean; onPress: () => void }) => (
  <AlternativeModal visible={visible} primaryButtonText="to_profile" onPrimaryButtonPress={onPress}>
    <TextVelmora look="blockTitle" locale="error_email_header" />
    <TextVelmora look="text" font="VelmoraSansHeadRegular" locale="error_email_text" style={styles.text} />
  </AlternativeModal>
);

const styles = StyleSheet.create({ text: { marginTop: scaleHorizontal(12) } });
