/*
 * Tells the customer about a refusal and where to read more. The route's `message` decides how
 * much is said: the age reason adds a picture and a warning, while the line with the link is there
 * in both cases.
 */
import { StyleSheet, View } from 'react-native';

import { CARVESTA_WEB_SITE, CARVESTA_WEB_SITE_SHORT } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { MessagePage } from '@/shared/pages/MessagePage';
import { ContactLink } from '@/shared/texts/ContactLink';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { DocumentPicture } from '../DocumentPicture';

/** The customer is too young, or has not driven long enough. */
export function UserInGroupUnderAge({ route }: ScreenProps<'UserInGroupUnderAge'>) {
  // Any other message, or none, counts as not being about age, so the page then names no reason.
  const isUnderAge = route.params?.message === 'gr_age';
  return (
    <MessagePage
      picture={isUnderAge && <DocumentPicture mark="tooYoung" />}
      why={isUnderAge ? 'age_warning' : undefined}
    >
      <View style={styles.line}>
        <TextVelmora look="text" locale="more_details_at" />
        <ContactLink address={CARVESTA_WEB_SITE}>{CARVESTA_WEB_SITE_SHORT}</ContactLink>
      </View>
    </MessagePage>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(4) },
});
