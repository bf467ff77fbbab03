/*
 * Shows a fixed message on blue with a mail link and a button that leads home. It holds no state
 * and asks the service nothing, so it doesn't move on by itself. The white of the link and the
 * button goes with isOnBlue, and has to change along with it.
 */
import { StyleSheet, View } from 'react-native';

import { CARVESTA_EMAIL } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { ContactLink } from '@/shared/texts/ContactLink';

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
  >
    <View style={styles.contact}>
      <ContactLink address={`mailto:${CARVESTA_EMAIL}`} color={APP_COLORS.WHITE}>
        {CARVESTA_EMAIL}
      </ContactLink>
    </View>
  </MessagePage>
);

const styles = StyleSheet.create({
  contact: { alignItems: 'flex-start' },
  button: { backgroundColor: APP_COLORS.WHITE },
});
