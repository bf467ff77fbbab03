/*
 * Draws a card's title and subtitle on one line and the monthly price below. The price has three
 * states: `undefined` shows dots, `null` leaves the line empty, and a number is printed.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { FadeIn } from './FadeIn';

export type ProductDescriptionProps = {
  /** Locale keys. */
  title: LocaleKey;
  subtitle?: LocaleKey;
  /** The lowest one in roubles a month. Absent until it is known, `null` when there is none. */
  price?: number | null;
};

/**
 * The price is also the key of FadeIn, so a change from 1900 to 2100 mounts a new element and
 * plays the fade again, while an equal price leaves it alone.
 */
export const ProductDescription = ({ title, subtitle, price }: ProductDescriptionProps) => (
  <View>
    <View style={styles.names}>
      <TextVelmora look="cardTitle" locale={title} />
      <TextVelmora
        locale={subtitle}
        size={12}
        lineHeight={20}
        color={APP_COLORS.DARK_GREY_2}
        numberOfLines={1}
        style={styles.subtitle}
      />
    </View>
    {price === undefined ? (
      <View style={styles.price}>
        <Price />
      </View>
    ) : (
      // A new number fades in where the old one was.
      <FadeIn key={price} style={styles.price}>
        {price !== null && <Price price={price} />}
      </FadeIn>
    )}
  </View>
);

/**
 * Without a price it keeps the same words around the dots, so only the middle of the line differs
 * once the number is there.
 */
function Price({ price }: { price?: number }) {
  const { getLocale } = useLocale();
  return (
    <TextVelmora look="secondLine" numberOfLines={1}>
      {`${getLocale('from')} `}
      <TextVelmora font="VelmoraSansTextBold" size={14}>
        {price === undefined ? '...' : printPrice(price)}
      </TextVelmora>
      {` / ${getLocale('month_short_with_dot')}`}
    </TextVelmora>
  );
}

/**
 * Both lines have a fixed height, so a card stays as tall with an empty price as with a full one.
 */
const styles = StyleSheet.create({
  names: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: scaleHorizontal(6),
    height: scaleHorizontal(20),
  },
  subtitle: { flexShrink: 1 },
  price: { height: scaleHorizontal(20) },
});
