/*
 * Draws one pressable star and reports its number. It doesn't know about the other stars: whoever
 * renders the row decides which are active and hands that back through `isActive`.
 */
import Star from 'lucide-react-native/icons/star';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { scaleHorizontal } from '@packages/scaling';

type RatingStarProps = {
  /** Its number, from 1 on. */
  index: number;
  isActive: boolean;
  /**
   * Gets this star's own `index`, even when the star is active already.
   */
  onChange: (index: number) => void;
  /** What is rated, for screen readers. */
  label: string;
  innerStyle?: StyleProp<ViewStyle>;
};

/** One star of a rating, filled when it is given. */
export function RatingStar({ index, isActive, onChange, label, innerStyle }: RatingStarProps) {
  const color = isActive ? APP_COLORS.ORANGE_LIGHT : APP_COLORS.VERY_LIGHT_GRAY_3;
  // An inactive star has no fill, so only its grey outline shows.
  const look = { size: scaleHorizontal(32), strokeWidth: 1.5, color, fill: isActive ? color : 'none' };
  // A screen reader gets the label with the number: "Service" and 3 make "Service: 3".
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={`${label}: ${index}`}
      aria-checked={isActive}
      hitSlop={{ top: 6, bottom: 6, left: 2, right: 2 }}
      onPress={() => onChange(index)}
    >
      <View style={innerStyle}>
        <Star {...look} />
      </View>
    </Touchable>
  );
}
