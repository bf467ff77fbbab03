/*
 * Turns an order and its offer into a short list of facts with icons. The values are worked out
 * first, then the print helpers at the end of the component format them. A single chosen bonus is
 * appended to the fact that it extends, while a promotion with both benefits gets a line of its
 * own. Facts that depend on the offer stay empty or hidden until it arrives, and the start and
 * place can come from the order alone.
 */
import CalendarDays from 'lucide-react-native/icons/calendar';
import Clock from 'lucide-react-native/icons/clock';
import Gauge from 'lucide-react-native/icons/gauge';
import Gift from 'lucide-react-native/icons/gift';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';

import type { OptionScreen } from '@/api/orders';
import type { YearPromotion } from '@/api/promotions';
import { formatDateWithoutTime, monthsBetween } from '@/base/days';
import { findBenefitMileageForTariff } from '@/base/findBenefitMileageForTariff';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import { BENEFIT_TYPES } from '@/base/promotions';
import { isTariffFreedom, isTariffFreedomVavova } from '@/base/tariffs';
import { OfferFact } from '@/shared/options/OfferFact';
import { getFormattedBenefit } from '@/shared/texts/getFormattedBenefit';
import { printKilometres } from '@/shared/texts/printKilometres';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { OrderState } from '@/store/order/orderSlice';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type MonthlyTermsProps = {
  order: OrderState;
  /** Absent until it is known. */
  offer?: OptionScreen;
  /**
   * Null leaves the bonus texts out.
   */
  promotion: YearPromotion | null;
  /** The included kilometres are more than usual. */
  hasBonusMileage: boolean;
};

/** When the rent starts, how long it lasts, how far one may drive, and what the year promotion adds to it. */
export function MonthlyTerms({ order, offer, promotion, hasBonusMileage }: MonthlyTermsProps) {
  const { getLocale } = useLocale();
  const { typeOrder, selectedFrom, selectedTill, selectedBenefit, plan, delivery } = order;
  const isVizezad = isTariffFreedom(typeOrder);

  const benefits = promotion?.benefits ?? [];
  // Has to be set before `bonusText`, because `printBenefit` reads it. It depends on the plan:
  // LIGHT with 5000 in the benefit's `types` gives 5000, whatever the general count is.
  const bonusMileage = plan?.priceType ? findBenefitMileageForTariff(plan.priceType, benefits) : undefined;
  // Stays null when the promotion grants both benefits, or the chosen one would be named twice:
  // here and in the gift line.
  const bonus = isVizezad && promotion && !promotion.both ? selectedBenefit : null;
  const bonusText = bonus ? ` + ${getLocale('bonus').toLowerCase()} ${printBenefit(bonus)}` : '';
  // Swaps the two facts, so that the bonus, which is always appended to the second, follows what
  // it adds to: "6 months + bonus 30 days", but "1 500 km + bonus 5 000 km".
  const hasBonusDays = bonus?.name === BENEFIT_TYPES.DAYS;

  const mileage = printMileage();
  // An address to deliver to goes before the dealership of the offer. With neither, the line is
  // left out.
  const place = delivery.status ? delivery.address : offer?.dealership?.address;
  return (
    <>
      <View style={styles.line}>
        <OfferFact icon={CalendarDays}>
          {`${getLocale('beginning')} `}
          <TextVelmora look="textStrong">{selectedFrom && formatDateWithoutTime(selectedFrom)}</TextVelmora>
        </OfferFact>
        <OfferFact icon={hasBonusDays ? Gauge : Clock}>{hasBonusDays ? mileage : printDuration()}</OfferFact>
      </View>
      {isVizezad && offer && (
        <OfferFact icon={hasBonusDays ? Clock : Gauge}>
          {(hasBonusDays ? printDuration() : mileage) + bonusText}
        </OfferFact>
      )}
      {isVizezad && promotion?.both && (
        <OfferFact icon={Gift}>
          {`${getLocale('bonus')}: ${benefits.map(printBenefit).join(getLocale('and'))}`}
        </OfferFact>
      )}
      {place && <OfferFact icon={MapPin}>{place}</OfferFact>}
      {isTariffFreedomVavova(typeOrder) && offer && (
        <OfferFact icon={Gauge}>
          {`${getLocale('included_mileage')}: `}
          <TextVelmora look="textStrong" color={hasBonusMileage ? APP_COLORS.VELMORA_BLUE : undefined}>
            {printKilometres(offer.available_mileage ?? 0, getLocale)}
          </TextVelmora>
        </OfferFact>
      )}
    </>
  );

  // No-break spaces hold a benefit together, so "5 000 km" can't be split at the end of a line.
  function printBenefit(benefit: YearPromotion['benefits'][number]) {
    return getFormattedBenefit(benefit, bonusMileage, getLocale).replaceAll(' ', NBSP);
  }

  function printDuration() {
    // Rounded, because two calendar dates rarely lie a whole number of months apart. It is 0 if
    // either date is missing.
    const chosen = selectedFrom && selectedTill ? Math.round(monthsBetween(selectedFrom, selectedTill)) : 0;
    // The offer's own duration wins over the chosen dates, which serve only where it is null or
    // absent. A duration of 0 doesn't fall back to them and prints nothing.
    const months = offer?.duration ?? chosen;
    if (!months) return ''; // a pre-booking knows no end until the offer has come
    if (months === 12) return getLocale('freedom_subtitle_1_year');
    return `${months}${NBSP}${declOfNum(months, getLocalizedDeclMonths())}`;
  }

  /** A plan's 0 is no limit. */
  function printMileage() {
    // Without an offer the limit is unknown, which must not be mistaken for the unlimited case
    // below.
    if (!offer) return '';
    if (!offer.available_mileage) return getLocale('unlimited_mileage');
    // 1500 becomes "1 500" plus the unit. The final replacement also catches spaces inside the
    // number and the translated unit.
    return `${numberWithSpace(offer.available_mileage)}${NBSP}${getLocale('km_per_month_short')}`.replaceAll(
      ' ',
      NBSP,
    );
  }
}

/**
 * Start and second fact share a row while they fit. Longer texts wrap, and `rowGap` then keeps the
 * two apart.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: scaleHorizontal(16),
    rowGap: scaleHorizontal(12),
  },
});
