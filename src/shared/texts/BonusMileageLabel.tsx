/*
 * Lays out a wrapping row with a localised word, a blue pill holding the total kilometres and,
 * where there are usual kilometres, that smaller figure struck through. The total is worked out
 * here, so callers pass the bonus and the usual amount separately. Both figures go through
 * `printKilometres`, so neither breaks across lines.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { printKilometres } from './printKilometres';
import { TextVelmora } from './TextVelmora';

/**
 * With `bonusMileage` 1000 and `oldMileage` 5000 the pill reads 6000 and the struck figure 5000.
 * Passing a ready total as the bonus would count the usual kilometres twice.
 */
type BonusMileageLabelProps = {
  /** Kilometres on top of the usual ones. */
  bonusMileage: number;
  /** The usual ones, where there are any. */
  oldMileage?: number | null;
  /** For a dark ground. */
  invertedColorText?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The kilometres that a bonus gives, beside those that it replaces. */
export function BonusMileageLabel({
  bonusMileage,
  oldMileage,
  invertedColorText = false,
  style,
}: BonusMileageLabelProps) {
  const { getLocale } = useLocale();
  // Colours the word and the struck figure only. The pill keeps white letters on its own blue on
  // either ground.
  const color = invertedColorText ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK;
  // A zero, null or absent `oldMileage` adds nothing to the sum and draws no struck figure.
  // `Boolean` matters there: a bare 0 would itself become a child of the `View`, and React Native
  // takes text only inside a `Text`.
  return (
    <View style={[styles.row, style]}>
      <TextVelmora font="VelmoraSansHeadRegular" size={14} lineHeight={20} color={color}>
        {`${getLocale('included')}:`}
      </TextVelmora>
      <View style={styles.pill}>
        <TextVelmora font="VelmoraSansHeadRegular" size={16} lineHeight={24} color={APP_COLORS.WHITE}>
          {printKilometres(bonusMileage + (oldMileage ?? 0), getLocale)}
        </TextVelmora>
      </View>
      {Boolean(oldMileage) && (
        <TextVelmora font="VelmoraSansHeadRegular" size={14} lineHeight={20} color={color} style={styles.old}>
          {printKilometres(oldMileage!, getLocale)}
        </TextVelmora>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaleHorizontal(8) },
  pill: {
    paddingHorizontal: scaleHorizontal(12),
    borderRadius: scaleHorizontal(12),
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
  old: { opacity: 0.6, textDecorationLine: 'line-through' },
});
