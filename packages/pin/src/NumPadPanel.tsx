/*
 * Stacks the dots over the keys and divides one set of props between them: those named in the
 * signature go to the dots, and the rest go to `NumPad`.
 */
import { StyleSheet, View } from 'react-native';

import { scaleVertical } from '@packages/scaling';

import { DotsPanel } from './DotsPanel';
import type { DotsPanelProps } from './DotsPanel';
import { NumPad } from './NumPad';
import type { NumPadProps } from './NumPad';

export type NumPadPanelProps = DotsPanelProps & NumPadProps;

/** The dots above the keys. */
export function NumPadPanel({
  pin,
  pinMaxLength,
  refusals,
  activeDotColor,
  dotsContainerStyle,
  dotsItemStyle,
  ...keys
}: NumPadPanelProps) {
  // `pin` has to stay out of `keys`, since it changes with each digit and would make the memoized
  // `NumPad` draw again.
  const dots = { pin, pinMaxLength, refusals, activeDotColor, dotsContainerStyle, dotsItemStyle };
  return (
    <View style={styles.panel}>
      <DotsPanel {...dots} />
      <NumPad {...keys} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: scaleVertical(32) },
});
