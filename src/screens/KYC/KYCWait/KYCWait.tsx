import { View, StyleSheet } from 'react-native';

import { CARVESTA_EMAIL, CARVESTA_PHONE_NUMBER, CARVESTA_PHONE_NUMBER_CLEANED } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { ContactLink } from '@/shared/ContactLink';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { StepButton } from '@/shared/StepButton';
import { TextVelmora } from '@/shared/TextVelmora';

import { DocumentPicture } from '../DocumentPicture';
import { VerificationPage } from '../VerificationPage';
import { useVerification } from './useVerification';

/** Shown while the service checks the documents. */
export function KYCWait(props: ScreenProps<'KYCWait'>) {
  useVerification(props);
  return (
    <VerificationPage
      edges={EDGES_ONLY_BOTTOM}
      picture={<DocumentPicture mark="checked" />}
      title="wait"
      buttons={<StepButton locale="continue" onPress={navigationResetToHome} />}
    >
      <TextVelmora locale="document_check_may_take_days" size={16} lineHeight={22} />
      <TextVelmora locale="contact_support_for_additional_info" size={16} lineHeight={22} />
      <View style={styles.contacts}>
        <ContactLink address={`tel:${CARVESTA_PHONE_NUMBER_CLEANED}`}>{CARVESTA_PHONE_NUMBER}</ContactLink>
        <ContactLink address={`mailto:${CARVESTA_EMAIL}`}>{CARVESTA_EMAIL}</ContactLink>
      </View>
    </VerificationPage>
  );
}

const styles = StyleSheet.create({ contacts: { alignItems: 'flex-start' } });
