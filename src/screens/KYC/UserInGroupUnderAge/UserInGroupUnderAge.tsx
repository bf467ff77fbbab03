import { StyleSheet, View } from 'react-native';

import { CARVESTA_WEB_SITE, CARVESTA_WEB_SITE_SHORT } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { ContactLink } from '@/shared/ContactLink';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { TextVelmora } from '@/shared/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { DocumentPicture } from '../DocumentPicture';
import { VerificationPage } from '../VerificationPage';

/** The customer is too young, or has not driven long enough. */
export function UserInGroupUnderAge({ route }: ScreenProps<'UserInGroupUnderAge'>) {
  const isUnderAge = route.params?.message === 'gr_age';
  return (
    <VerificationPage edges={EDGES_ONLY_BOTTOM} picture={isUnderAge && <DocumentPicture mark="tooYoung" />}>
      {isUnderAge && <TextVelmora locale="age_warning" size={16} lineHeight={22} />}
      <View style={styles.line}>
        <TextVelmora locale="more_details_at" size={16} lineHeight={22} />
        <ContactLink address={CARVESTA_WEB_SITE}>{CARVESTA_WEB_SITE_SHORT}</ContactLink>
      </View>
    </VerificationPage>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(4) },
});
