/*
 * Draws one payment notice: a warning sign, a title, the total and a link to pay. The title is
 * chosen from the kind of payment and, for subscription payments, from the tariff. Paying itself
 * is left to the owner, who reports back through pending.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { DEBT_STATUSES } from '@/base/payments';
import { isTariffFreedom, isTariffFreedomVavova, isTariffVozodered } from '@/base/tariffs';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { getFineRecalculationTitle } from '@/shared/rents/getFineRecalculationTitle';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

/**
 * The owner decides which payment is meant: this notice knows no id and calls onPayPress without
 * arguments.
 */
type PaymentNotificationProps = {
  /** The rent's tariff. */
  typeOrder: string;
  /** A `DEBT_STATUSES` value. */
  type: string;
  /**
   * Left out, it counts as 0, and the total is still drawn. The same printed price serves as the
   * link's accessibility hint, so that several notices on one screen can be told apart by ear.
   */
  price?: number;
  onPayPress: () => void;
  /**
   * While it is true the link is disabled and shows an indicator, so a second press can't start
   * the same payment again.
   */
  pending?: boolean;
};

/** Something to pay for the rented car. */
export function PaymentNotification({
  typeOrder,
  type,
  price = 0,
  onPayPress,
  pending = false,
}: PaymentNotificationProps) {
  const { getLocale } = useLocale();
  // May be undefined; then the title is left out, but the total and the link remain, and the
  // customer can still pay.
  const title = getTitle(type, typeOrder);
  return (
    <View style={styles.notice}>
      <View style={styles.sign}>
        <Icon of={TriangleAlert} size={22} color={NEWER_COLORS.ORANGE} />
      </View>
      <View style={styles.column}>
        {title && (
          <TextVelmora
            font="VelmoraSansHeadRegular"
            size={14}
            lineHeight={18}
            color={APP_COLORS.DARK_BLUE}
            locale={title}
          />
        )}
        <TextVelmora font="VelmoraSansHeadRegular" size={18} lineHeight={24} style={styles.total}>
          {`${getLocale('total')}:  `}
          <TextVelmora font="VelmoraSansHeadBold" size={18}>
            {printPrice(price)}
          </TextVelmora>
        </TextVelmora>
        <Touchable
          accessibilityHint={printPrice(price)}
          hitSlop={10}
          disabled={pending}
          style={styles.pay}
          onPress={onPayPress}
        >
          <TextVelmora
            font="VelmoraSansHeadRegular"
            size={18}
            lineHeight={24}
            color={APP_COLORS.VELMORA_BLUE}
            decoration
            locale="pay"
          />
          {pending && <AppActivityIndicator />}
        </Touchable>
      </View>
    </View>
  );
}

/** Debts are called what they are; of the payments for a subscription, only three tariffs have words of their own. */
function getTitle(type: string, typeOrder: string): LocaleKey | undefined {
  // Tested before the prefix, so mileage gets its own words whatever its value begins with.
  if (type === DEBT_STATUSES.DEBT_MILEAGE) return 'mileage_recalculation_pay';
  // The prefix alone makes it a debt, and the tariff no longer matters. A missing type doesn't
  // throw here; it goes on to the tariffs.
  if (type?.startsWith('DEBT_')) return getFineRecalculationTitle({ debtType: type });
  // From here on there are just two cases: a changed price, or else the payment for the next
  // months. A type unknown to this function thus gets the words for the next months.
  const isPriceChange = type === DEBT_STATUSES.REQUEST_CHANGE_PRICE;
  if (isTariffFreedom(typeOrder))
    return isPriceChange ? 'request_change_price_freedom' : 'pay_next_months_freedom';
  if (isTariffFreedomVavova(typeOrder))
    return isPriceChange ? 'request_change_price_summer' : 'pay_next_months_vavova';
  if (isTariffVozodered(typeOrder))
    return isPriceChange ? 'request_change_price_vozodered' : 'pay_next_months_vozodered';
  return undefined;
}

/**
 * The link is aligned to the start of its column, so its touch area is as wide as the word and the
 * indicator, plus the hit slop, and not the whole row.
 */
const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: scaleHorizontal(16) },
  sign: {
    ...scaleCircle(42),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: NEWER_COLORS.LIGHT_YELLOW,
  },
  column: { flex: 1 },
  total: { marginTop: scaleHorizontal(12) },
  pay: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scaleHorizontal(12),
    marginTop: scaleHorizontal(20),
  },
});
