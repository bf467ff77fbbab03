import { AlternativeModal } from '@/shared/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/alternativeModalContentStyles';
import { TextVelmora } from '@/shared/TextVelmora';

/** The receipt could not be sent to the customer's address. */
export const PaymentEmailModal = ({ visible, onPress }: { visible?: boolean; onPress: () => void }) => (
  <AlternativeModal visible={visible} primaryButtonText="to_profile" onPrimaryButtonPress={onPress}>
    <TextVelmora locale="error_email_header" style={alternativeModalContentStyles.modalHeaderText} />
    <TextVelmora locale="error_email_text" style={alternativeModalContentStyles.modalText} />
  </AlternativeModal>
);
