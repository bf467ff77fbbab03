import { StyleSheet, View } from 'react-native';

import { CARVESTA_WEB_SITE, CARVESTA_WEB_SITE_SHORT } from '@/base/contacts';
import type { ScreenProps } from '@/base/ScreenProps';
import { ContactLink } from '@/shared/texts/ContactLink';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { OutcomePage } from '@/shared/pages/OutcomePage';
import { Paragraph } from '@/shared/texts/Paragraph';
import { scaleHorizontal } from '@packages/scaling';

import { DocumentPicture } from '../DocumentPicture';

/** The customer is too young, or has not driven long enough. */
export function UserInGroupUnderAge({ route }: ScreenProps<'UserInGroupUnderAge'>) {
  const isUnderAge = route.params?.message === 'gr_age';
  return (
    <OutcomePage edges={EDGES_ONLY_BOTTOM} picture={isUnderAge && <DocumentPicture mark="tooYoung" />}>
      {isUnderAge && <Paragraph locale="age_warning" />}
      <View style={styles.line}>
        <Paragraph locale="more_details_at" />
        <ContactLink address={CARVESTA_WEB_SITE}>{CARVESTA_WEB_SITE_SHORT}</ContactLink>
      </View>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(4) },
});
