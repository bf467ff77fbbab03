/*
 * Draws a blue text that acts as a link and leaves it to the caller what a press opens.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/**
 * The text has to be a single string, so a caller with several parts joins them in a template
 * first.
 */
type PageLinkProps = { children: string; onPress: () => void };

export const PageLink = ({ children, onPress }: PageLinkProps) => (
  <TextVelmora
    look="secondLine"
    color={APP_COLORS.VELMORA_BLUE}
    decoration
    style={styles.link}
    onPress={onPress}
  >
    {children}
  </TextVelmora>
);

// As wide as its text: what lies beside it is no link.
const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', paddingVertical: scaleHorizontal(10) } });
