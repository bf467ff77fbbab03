import { StyleSheet } from 'react-native';

import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleVertical } from '@packages/scaling';

/** The receipt could not be sent to the customer's address. */
export const PaymentEmailModal = ({ visible, onPress }: { visible?: boolean; onPress: () => void }) => (
  <AlternativeModal visible={visible} primaryButtonText="to_profile" onPrimaryButtonPress={onPress}>
    <TextVelmora locale="error_email_header" font="VelmoraSansHeadBold" size={20} lineHeight={24} />
    <TextVelmora
      locale="error_email_text"
      font="VelmoraSansHeadRegular"
      size={16}
      lineHeight={22}
      style={styles.text}
    />
  </AlternativeModal>
);

const styles = StyleSheet.create({ text: { marginTop: scaleVertical(12) } });
