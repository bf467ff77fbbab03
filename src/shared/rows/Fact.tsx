import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type FactProps = {
  /** The key of what the value is called. */
  label?: LocaleKey;
  /** A ready name instead. */
  labelText?: string;
  /** The value: a text, or an element such as `Price` or `VehicleLicense`. */
  children: ReactNode;
  /** The value stands at the right end of the line instead of under its name. */
  isInLine?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What something is called, and what it is. */
export const Fact = ({ label, labelText, children, isInLine = false, style }: FactProps) => (
  <View style={[isInLine ? styles.line : styles.column, style]}>
    <TextVelmora look="secondLine" locale={label} color={APP_COLORS.TEXT_DARK_GRAY_3} style={styles.label}>
      {labelText}
    </TextVelmora>
    {typeof children === 'object' ? (
      children
    ) : (
      <TextVelmora look="textStrong" position={isInLine ? 'right' : undefined} style={styles.value}>
        {children}
      </TextVelmora>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: scaleHorizontal(4) },
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: scaleHorizontal(16),
  },
  label: { flexShrink: 1 },
  value: { flexShrink: 1 },
});
