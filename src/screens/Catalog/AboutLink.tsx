import Info from 'lucide-react-native/icons/info';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type AboutLinkProps = { color?: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** "More" in the corner of an `OfferCard`. */
export const AboutLink = ({ color = APP_COLORS.VELMORA_BLUE, onPress, style }: AboutLinkProps) => (
  <Touchable accessibilityRole="link" style={[styles.link, style]} onPress={onPress}>
    <Icon of={Info} size={12} color={color} />
    <TextVelmora look="caption" locale="about_model" color={color} decoration />
  </Touchable>
);

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(4),
    // Large enough for a finger.
    padding: scaleHorizontal(16),
  },
});
