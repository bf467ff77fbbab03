/*
 * Shows one benefit as a large number with its unit below, over three coloured waves. The card is
 * a radio button without state: the parent says through `isSelected` whether it is checked and
 * learns of a press through `onPress`. The waves come first among the children, so that text and
 * check mark paint over them.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { PromotionBenefit } from '@/api/promotions';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Card } from '@/shared/cards/Card';
import { Icon } from '@/shared/Icon';
import { getFormattedBenefit } from '@/shared/texts/getFormattedBenefit';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

type BenefitCardProps = {
  benefit: PromotionBenefit;
  /** What the chosen plan gives instead of the benefit's own kilometres. */
  mileage?: number;
  /** Its colours alternate with those of its neighbours. */
  isEven: boolean;
  isSelected: boolean;
  onPress: () => void;
};

export function BenefitCard({ benefit, mileage, isEven, isSelected, onPress }: BenefitCardProps) {
  const { getLocale } = useLocale();
  // The unbroken text is also the accessibility label, so a screen reader gets "21 days" in one
  // piece although it is printed on two lines.
  const text = getFormattedBenefit(benefit, mileage, getLocale);
  // The last space parts number and unit, because the number can hold spaces of its own: "2 500
  // km" gives 5, hence "2 500" above "km". The first space would leave "500 km" in the second
  // line. The text must contain a plain space, or the two slices no longer fit together.
  const unitStart = text.lastIndexOf(' ');
  return (
    <Card
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={text}
      style={styles.card}
      onPress={onPress}
    >
      <Waves color={isEven ? APP_COLORS.VELMORA_BLUE : APP_COLORS.HEATHER} />
      <TextVelmora
        font="VelmoraSansHeadMedium"
        size={38}
        lineHeight={47}
        color={isEven ? APP_COLORS.VELMORA_BLUE : APP_COLORS.DARK_BLUE_3}
      >
        {`${text.slice(0, unitStart)}\n${text.slice(unitStart + 1)}`}
      </TextVelmora>
      {isSelected && (
        <View style={styles.check}>
          <Icon of={Check} size={32} color={APP_COLORS.GREEN_CYAN} />
        </View>
      )}
    </Card>
  );
}

/**
 * All three shapes close along the bottom edge and grow more opaque towards the front. Without a
 * kept aspect ratio they stretch to the full width of the card, whatever it is.
 */
const Waves = ({ color }: { color: string }) => (
  <Svg viewBox="0 0 343 100" preserveAspectRatio="none" style={styles.waves}>
    <Path d="M0 42C52 8 110 4 172 30C236 56 292 50 343 14V100H0Z" fill={color} opacity={0.18} />
    <Path d="M0 66C60 30 120 34 182 54C244 74 296 66 343 40V100H0Z" fill={color} opacity={0.35} />
    <Path d="M0 80C70 62 128 66 190 78C252 90 300 84 343 68V100H0Z" fill={color} />
  </Svg>
);

/**
 * Waves and check mark are absolute, so selecting a card does not move its text. `overflow` cuts
 * the waves at the card's edges.
 */
const styles = StyleSheet.create({
  card: { height: scaleHorizontal(220), overflow: 'hidden' },
  waves: { position: 'absolute', right: 0, bottom: 0, left: 0, height: scaleHorizontal(100) },
  check: {
    ...scaleCircle(56),
    position: 'absolute',
    top: scaleHorizontal(24),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
});
