import { View, StyleSheet } from 'react-native';

import { CARVESTA_EMAIL, CARVESTA_PHONE_NUMBER, CARVESTA_PHONE_NUMBER_CLEANED } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { ContactLink } from '@/shared/texts/ContactLink';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { OutcomePage } from '@/shared/pages/OutcomePage';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';

import { DocumentPicture } from '../DocumentPicture';
import { useVerification } from './useVerification';

/** Shown while the service checks the documents. */
export function KYCWait(props: ScreenProps<'KYCWait'>) {
  useVerification(props);
  return (
    <OutcomePage
      edges={EDGES_ONLY_BOTTOM}
      picture={<DocumentPicture mark="checked" />}
      title="wait"
      buttons={<StepButton locale="continue" onPress={navigationResetToHome} />}
    >
      <Paragraph locale="document_check_may_take_days" />
      <Paragraph locale="contact_support_for_additional_info" />
      <View style={styles.contacts}>
        <ContactLink address={`tel:${CARVESTA_PHONE_NUMBER_CLEANED}`}>{CARVESTA_PHONE_NUMBER}</ContactLink>
        <ContactLink address={`mailto:${CARVESTA_EMAIL}`}>{CARVESTA_EMAIL}</ContactLink>
      </View>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({ contacts: { alignItems: 'flex-start' } });
