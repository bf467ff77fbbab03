import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';

import { DocumentPicture } from '../DocumentPicture';

/** The company's data is with the service; its contract comes next. */
export const LegalEntityPaymentWait = () => (
  <MessagePage
    isOnBlue
    picture={<DocumentPicture mark="checked" />}
    title="legal_entity_wait_payment"
    why="legal_entity_payment_doc"
    bottom={
      <StepButton kind="side" locale="continue" style={styles.button} onPress={navigationResetToHome} />
    }
  />
);

const styles = StyleSheet.create({ button: { backgroundColor: APP_COLORS.WHITE } });
