/*
 * Draws a tile with a caption, a large value and, if given, a unit and a further line. Its right
 * side depends on the props: a chevron for a tile that can be pressed, the gauge for one with
 * fuel. The tile only lays out what it gets, so texts arrive already translated and numbers
 * already formatted.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { PressableView } from '@/shared/buttons/PressableView';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { FuelGauge } from './FuelGauge';

/**
 * The fuel and onTouchPress props are meant for different tiles: with both given, neither the
 * gauge nor the chevron is drawn.
 */
type FuncBlockProps = {
  titleText: string;
  /**
   * A plain 0 is still shown, as the value is drawn without a check for emptiness.
   */
  dataText: string | number;
  /** The unit, with the blank before it. */
  dataTextExt?: string;
  /**
   * Left out or empty, it takes no line in the tile.
   */
  additionalText?: string;
  /** The value is a reason to worry. */
  danger?: boolean;
  /** Makes the whole tile a button. */
  onTouchPress?: () => void;
  /** Draws the gauge. */
  fuel?: Driving['fuel'];
  /** Of the value's letters. */
  size?: number;
};

/** One figure of the car. */
export function FuncBlock({
  titleText,
  dataText,
  dataTextExt,
  additionalText,
  danger = false,
  onTouchPress,
  fuel,
  size = 28,
}: FuncBlockProps) {
  // Colours the value and its unit together; the further line below keeps its blue even in a tile
  // that warns.
  const color = danger ? 'red' : APP_COLORS.VELMORA_BLUE;
  // The unit is nested in the value's text so that both run on in one line. The gauge depends on
  // the fuel object and not on its per cent, so an empty tank with pct 0 still gets one.
  return (
    <PressableView style={styles.tile} onPress={onTouchPress}>
      <View style={styles.column}>
        <TextVelmora font="VelmoraSansHeadBold" size={12} lineHeight={16} upperCase>
          {titleText}
        </TextVelmora>
        <TextVelmora font="VelmoraSansHeadBold" size={size} lineHeight={34} color={color}>
          {dataText}
          {dataTextExt && (
            <TextVelmora font="VelmoraSansHeadRegular" size={24} color={color}>
              {dataTextExt}
            </TextVelmora>
          )}
        </TextVelmora>
        {additionalText && (
          <TextVelmora
            font="VelmoraSansHeadRegular"
            size={12}
            lineHeight={16}
            color={APP_COLORS.VELMORA_BLUE}
            upperCase
          >
            {additionalText}
          </TextVelmora>
        )}
      </View>
      {onTouchPress && !fuel && (
        <View style={styles.chevron}>
          <Icon of={ChevronRight} color={APP_COLORS.VELMORA_BLUE} />
        </View>
      )}
      {fuel && !onTouchPress && <FuelGauge pct={fuel.pct} />}
    </PressableView>
  );
}

/**
 * The column takes the width that the chevron or gauge leaves, so long texts wrap instead of
 * pushing it out.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scaleHorizontal(16),
    padding: scaleHorizontal(16),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.AZURE,
  },
  column: { flex: 1, gap: scaleHorizontal(8) },
  chevron: { alignSelf: 'flex-end', paddingBottom: scaleHorizontal(5) },
});
