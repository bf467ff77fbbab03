/*
 * Fills the card of a model: its name at all times, and price and mileage while the card is
 * active. A promotional car gets white text and a title of its own, which leads to the page about
 * it. The bonus arrives for the whole period and is split off the included mileage, so that both
 * can be shown side by side.
 */
import { useNavigation } from '@react-navigation/native';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { CountryModel } from '@/api/dealerships';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { Price } from '@/shared/texts/Price';
import { printKilometres } from '@/shared/texts/printKilometres';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type CardContentProps = {
  item: CountryModel;
  /**
   * The terms are mounted and removed with it, so they fade in again whenever the card becomes
   * active.
   */
  isActive: boolean;
  isPromoCar: boolean;
  /** Promotional kilometres of the whole period. The service counts them as included. */
  bonusMileage?: number | null;
};

/** The name of a model, and what it costs once it is active. */
export function CardContent({ item, isActive, isPromoCar, bonusMileage }: CardContentProps) {
  const { getLocale } = useLocale();
  const { duration, daily_price, result_price, result_mileage } = item;
  // The bonus is already inside `result_mileage` and would otherwise be shown twice: 750 with a
  // bonus of 150 reads as 600 included and +150. Null, undefined and 0 leave the 750 whole. If
  // nothing remains, the line is left out.
  const included = result_mileage - (bonusMileage || 0);
  const paler = isPromoCar ? APP_COLORS.WHITE : APP_COLORS.TEXT_DARK_GRAY_3;
  // The bonus is wrapped in `Boolean` because a bare 0 before `&&` would itself be rendered, and
  // React Native accepts no text outside a text element. The non-breaking spaces keep a number and
  // its unit together.
  return (
    <View style={styles.content}>
      {isPromoCar ? (
        <PromotionTitle name={item.enum} />
      ) : (
        <TextVelmora look="blockTitle" upperCase numberOfLines={1}>
          {item.enum}
        </TextVelmora>
      )}
      {isActive && (
        <Animated.View entering={FadeIn.duration(250)} style={styles.terms}>
          <Price
            sum={result_price}
            size={17}
            lineHeight={22}
            perText={`${duration}${NBSP}${declOfNum(duration, getLocalizedDeclDays())}`}
            color={isPromoCar ? APP_COLORS.WHITE : undefined}
          />
          <TextVelmora look="caption" color={paler}>
            {`${printPrice(daily_price)} / ${getLocale('day')}`}
          </TextVelmora>
          {included > 0 && (
            <TextVelmora look="caption" color={paler} style={styles.mileage}>
              {`${getLocale('included_mileage')}: ${printKilometres(included, getLocale)}`}
            </TextVelmora>
          )}
          {Boolean(bonusMileage) && (
            <TextVelmora look="caption" font="VelmoraSansTextBold" color={APP_COLORS.VELMORA_BLUE}>
              {`+${NBSP}${printKilometres(bonusMileage!, getLocale)}`}
            </TextVelmora>
          )}
        </Animated.View>
      )}
    </View>
  );
}

/** HARLOW Special, and the way to the page about it. */
function PromotionTitle({ name }: { name: string }) {
  // Taken from the context, since the card is not handed a `navigation`.
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  // The first word is set large and the rest small: "Harlow Special" becomes "HARLOW" and
  // "SPECIAL". Further words stay in the small part, joined by spaces; a name of one word leaves
  // just a space there.
  const [model, ...version] = name.toUpperCase().split(' ');
  return (
    <View style={styles.title}>
      <TextVelmora look="blockTitle" color={APP_COLORS.WHITE} numberOfLines={1} style={styles.name}>
        {model}
        <TextVelmora font="VelmoraSansHeadRegular" size={16} color={APP_COLORS.WHITE}>
          {` ${version.join(' ')}`}
        </TextVelmora>
      </TextVelmora>
      <Touchable
        accessibilityLabel={getLocale('read_more_about_the_car')}
        hitSlop={12}
        onPress={() => navigation.navigate('RentPromotionCar')}
      >
        <Icon of={Info} size={20} color={APP_COLORS.PROMOTION_YELLOW} />
      </Touchable>
    </View>
  );
}

/**
 * The name of a promotional car takes the width that the icon leaves, so a long one is cut to its
 * single line instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  // Between the picture, which reaches into the card, and the button.
  content: {
    flex: 1,
    justifyContent: 'center',
    paddingTop: scaleHorizontal(22),
    paddingHorizontal: scaleHorizontal(16),
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  name: { flex: 1 },
  terms: { marginTop: scaleHorizontal(4) },
  mileage: { marginTop: scaleHorizontal(4) },
});
