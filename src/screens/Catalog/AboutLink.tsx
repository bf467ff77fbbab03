/*
 * Draws a small link with an icon that leads to more about a card's subject. The caller decides
 * what a press does and may change colour and position.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/**
 * The visible text is the same on every card, so `subject` is what tells the links apart when they
 * are read aloud.
 */
type AboutLinkProps = {
  /** What it tells more about, for screen readers. */
  subject: string;
  /**
   * Applies to icon and text alike, for cards on which the default blue would be hard to see.
   */
  color?: string;
  onPress: () => void;
  /**
   * Comes after the link's own style and so overrides it, the padding included.
   */
  style?: StyleProp<ViewStyle>;
};

/** "More" in the corner of an `OfferCard`. */
export function AboutLink({ subject, color = APP_COLORS.VELMORA_BLUE, onPress, style }: AboutLinkProps) {
  const { getLocale } = useLocale();
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={`${getLocale('about_model')}: ${subject}`}
      style={[styles.link, style]}
      onPress={onPress}
    >
      <Icon of={Info} size={12} color={color} />
      <TextVelmora look="caption" locale="about_model" color={color} decoration />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(4),
    // Large enough for a finger.
    padding: scaleHorizontal(16),
  },
});
