/*
 * `address` goes to `links.open` unchanged, while `children` is only what the customer reads.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import { Touchable } from '@/shared/Touchable';
import { links } from '@platform/links';

/** A way to reach the service, which the phone's own applications open. */
export const ContactLink = ({ address, children }: { address: string; children: string }) => (
  <Touchable accessibilityRole="link" style={styles.link} onPress={() => links.open(address)}>
    <TextVelmora size={14} lineHeight={20} color={APP_COLORS.VELMORA_BLUE} decoration>
      {children}
    </TextVelmora>
  </Touchable>
);

/**
 * The link is at least 44 high though its line of text takes 20, so presses just above and below
 * the words count too.
 */
const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: 44 },
});
