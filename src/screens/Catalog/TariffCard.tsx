import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { Card } from '@/shared/cards/Card';
import { Fact } from '@/shared/rows/Fact';
import { Price } from '@/shared/texts/Price';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { printMileageLimit } from './printMileageLimit';

type TariffCardProps = {
  /** What the kilometres of all months together are called. */
  totalLabel: LocaleKey;
  /** Not every plan has a length. */
  months?: number;
  /** Kilometres a month; 0 is no limit. */
  mileage: number;
  /** Roubles for each kilometre above it. */
  finePrice?: number;
  /** Roubles a month. */
  price: number;
  /** Kilometres that this customer gets on top. */
  giftMileage?: number;
  /** How strong the blue at the left edge is. */
  strength?: ViewStyle['opacity'];
  /** A last line. */
  children?: ReactNode;
  disabled?: boolean;
  onPress: () => void;
};

/** What a plan costs, and how far one may drive with it. */
export function TariffCard({
  totalLabel,
  months = 0,
  mileage,
  finePrice = 0,
  price,
  giftMileage = 0,
  strength = 1,
  children,
  ...press
}: TariffCardProps) {
  const { getLocale } = useLocale();
  return (
    <Card {...press} style={[styles.card, press.disabled && styles.disabled]}>
      <View style={[styles.bar, { opacity: strength }]} />
      {months > 0 && (
        <View style={styles.total}>
          <TextVelmora look="label" locale={totalLabel} color={APP_COLORS.TEXT_DARK_GRAY_3} />
          <TextVelmora look="price">{printMileageLimit(mileage * months, getLocale)}</TextVelmora>
        </View>
      )}
      {giftMileage > 0 && (
        <Fact isInLine label="additionally">
          {printMileageLimit(giftMileage, getLocale)}
        </Fact>
      )}
      <Fact isInLine label="monthly_payment">
        <Price sum={price} />
      </Fact>
      <Fact isInLine label="limit_per_month">
        {printMileageLimit(mileage, getLocale)}
      </Fact>
      <Fact isInLine label={mileage === 0 ? 'payment' : 'over_the_limit'}>
        {`${printPrice(finePrice)}${NBSP}/${NBSP}${getLocale('km_short')}`}
      </Fact>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: scaleHorizontal(8), borderRadius: scaleHorizontal(6), overflow: 'hidden' },
  disabled: { opacity: 0.6 },
  bar: {
    position: 'absolute',
    top: scaleHorizontal(16),
    left: 0,
    width: scaleHorizontal(4),
    height: scaleHorizontal(40),
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
  total: {
    gap: scaleHorizontal(4),
    paddingBottom: scaleHorizontal(12),
    borderBottomWidth: 1,
    borderBottomColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
