/*
 * Draws a small round badge with a percent sign that lies over its card and takes no room in the
 * layout. It sets no offsets itself: the corner is up to the style of the caller, which comes last
 * and so wins over the defaults.
 */
import Percent from 'lucide-react-native/icons/percent';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { scaleCircle } from '@packages/scaling';

/** Marks a lowered price, in the corner of a card. */
export const SaleMark = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.mark, style]}>
    <Icon of={Percent} size={12} />
  </View>
);

const styles = StyleSheet.create({
  mark: {
    ...scaleCircle(20),
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.ORANGE_LIGHT,
  },
});
