/*
 * Draws a short rounded bar centred in an outer View. That View takes the props of whoever renders
 * it, so a caller can style or measure the strip while the bar keeps its look.
 */
import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/** The grabber of a bottom sheet. */
export const AppBottomSheetHandleComponent = (props: ViewProps) => (
  <View {...props}>
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: scaleHorizontal(40),
    height: scaleVertical(4),
    marginVertical: scaleVertical(8),
    borderRadius: 2,
    backgroundColor: APP_COLORS.TEXT_LIGHT_GRAY_2,
  },
});
