/*
 * Wraps one underlined text in a touchable with the link role, and a press hands `address`
 * unchanged to `links.open`. The scheme therefore has to be part of `address` already.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { scaleHorizontal } from '@packages/scaling';
import { links } from '@platform/links';

import { TextVelmora } from './TextVelmora';

type ContactLinkProps = { address: string; size?: 14 | 16; color?: string; children: string };

/** A way to reach the service, which the phone's own applications open. */
export const ContactLink = ({
  address,
  size = 16,
  color = APP_COLORS.VELMORA_BLUE,
  children,
}: ContactLinkProps) => (
  <Touchable accessibilityRole="link" hitSlop={6} style={styles.link} onPress={() => links.open(address)}>
    <TextVelmora size={size} lineHeight={size + 6} color={color} decoration>
      {children}
    </TextVelmora>
  </Touchable>
);

/**
 * Before scaling, 32 of height and the `hitSlop` of 6 above and below give a finger 44, though a
 * line of size 16 is only 22 high.
 */
const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: scaleHorizontal(32) } });
