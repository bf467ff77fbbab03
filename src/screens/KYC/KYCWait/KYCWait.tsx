/*
 * Shows a fixed message with the support contacts while useVerification asks for the outcome in
 * the background. The page gets nothing back from that hook: it moves on by having its own route
 * replaced. The button goes home without waiting for an outcome.
 */
import { View, StyleSheet } from 'react-native';

import { CARVESTA_EMAIL, CARVESTA_PHONE_NUMBER, CARVESTA_PHONE_NUMBER_CLEANED } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { ContactLink } from '@/shared/texts/ContactLink';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { DocumentPicture } from '../DocumentPicture';
import { useVerification } from './useVerification';

/** Shown while the service checks the documents. */
export function KYCWait(props: ScreenProps<'KYCWait'>) {
  // Mounting starts the asking and unmounting ends it, so leaving through the button stops the
  // timer as well.
  useVerification(props);
  return (
    <MessagePage
      picture={<DocumentPicture mark="checked" />}
      title="wait"
      why="document_check_may_take_days"
      bottom={<StepButton locale="continue" onPress={navigationResetToHome} />}
    >
      <View style={styles.contacts}>
        <TextVelmora look="text" locale="contact_support_for_additional_info" />
        <ContactLink address={`tel:${CARVESTA_PHONE_NUMBER_CLEANED}`}>{CARVESTA_PHONE_NUMBER}</ContactLink>
        <ContactLink address={`mailto:${CARVESTA_EMAIL}`}>{CARVESTA_EMAIL}</ContactLink>
      </View>
    </MessagePage>
  );
}

const styles = StyleSheet.create({ contacts: { alignItems: 'flex-start' } });
