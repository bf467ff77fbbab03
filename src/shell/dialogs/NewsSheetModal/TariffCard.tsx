/*
 * Draws a tariff as a card with its name, length, mileage and monthly price, and reports a press
 * with the tariff's id. The price comes from `usePelionPrice` and may arrive after the card is
 * first drawn; the unit names come from the table below.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import { isTariffVozodered } from '@/base/tariffs';
import type { TariffId } from '@/base/tariffs';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { usePelionPrice } from './usePelionPrice';

type TariffCardProps = {
  id: TariffId;
  title: string;
  /** Months. */
  duration: number;
  /** Kilometres a month. */
  limit: number;
  /**
   * Without it the card is still drawn, but cannot be pressed.
   */
  onPress?: (id: TariffId) => void;
  /** For a city without this car. */
  fallbackPrice: number;
};

export function TariffCard({ id, title, duration, limit, onPress, fallbackPrice }: TariffCardProps) {
  const { lang } = useLocale();
  // `undefined` while the price loads, shown as '...'. The card can be pressed even then.
  const price = usePelionPrice(id, fallbackPrice);
  // One month and six come out as "(1 month)" and "(6 months)". Non-breaking spaces hold each
  // number and its unit together, so that no line ends between them.
  const units = pickText(UNITS, lang);
  return (
    <View style={styles.block}>
      <TextVelmora look="caption" locale="rate" color={APP_COLORS.DARK_GREY_2} />
      <Touchable
        isGestureHandlerNeeded
        disabled={!onPress}
        style={[styles.card, isTariffVozodered(id) && styles.vozodered]}
        onPress={() => onPress?.(id)}
      >
        <View style={styles.names}>
          <TextVelmora look="cardTitle">
            {`${title} (${duration}${NBSP}${duration === 1 ? units.month : units.months})`}
          </TextVelmora>
          <TextVelmora look="secondLine">
            {`${numberWithSpace(limit)} ${units.limit}`.replaceAll(' ', NBSP)}
          </TextVelmora>
        </View>
        <TextVelmora look="cardTitle">{price === undefined ? '...' : printPrice(price)}</TextVelmora>
        <Icon of={ChevronRight} size={20} />
      </Touchable>
    </View>
  );
}

/**
 * The Russian abbreviation is the same for one month and for several, yet both keys are needed, as
 * the card picks between them by `duration`.
 */
const UNITS = {
  ru: { month: 'мес', months: 'мес', limit: 'км/мес' },
  en: { month: 'month', months: 'months', limit: 'km/month' },
};

/**
 * `vozodered` follows `card` in the list of styles and replaces its background. `names` takes up
 * the free width, which moves the price and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  block: { gap: scaleVertical(4) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(8),
    padding: scaleHorizontal(12),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.BLUE_LIGHT,
  },
  vozodered: { backgroundColor: APP_COLORS.SMOKE_LIGHT },
  names: { flex: 1 },
});
