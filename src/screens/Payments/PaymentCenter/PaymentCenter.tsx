/*
 * Builds a menu of five rows, each of which logs an event and then opens its page or link. Two of
 * them can carry a dot, fed by separate requests: the payment schedule, and the fines together
 * with suspended debts. Both dots stay off until their answers come, so the menu shows at once and
 * doesn't wait for the service. Each request has its own reload, handed on by a different way.
 */
import type { LucideIcon } from 'lucide-react-native';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Cctv from 'lucide-react-native/icons/cctv';
import CreditCard from 'lucide-react-native/icons/credit-card';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Road from 'lucide-react-native/icons/road';
import { StyleSheet, View } from 'react-native';

import { getFines, getSuspendDebts } from '@/api/fines';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { PaymentScheduleItem } from '@/api/payments';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { Icon } from '@/shared/Icon';
import { Page } from '@/shared/pages/Page';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { Row } from '@/shared/rows/Row';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';
import { links } from '@platform/links';
import { settings } from '@platform/settings';

import { isPayed } from '../chargeStatus';
import { useScheduledPayments } from '../useScheduledPayments';

/** The menu of all that has to do with money. A red dot says where something is due. */
export function PaymentCenter({ navigation }: ScreenProps<'PaymentCenter'>) {
  // Empty until the schedule comes, so `some` finds nothing and there is no dot.
  const { payments = [], reload: reloadSchedule } = useScheduledPayments();
  useOnReturn(reloadSchedule);
  const { answer: hasCharges, reload } = useAnswer(hasOpenCharges, []);

  return (
    <Page contentContainerStyle={styles.page}>
      <MenuRow
        locale="binded_cards"
        icon={CreditCard}
        onPress={() => {
          APP_ANALYTIC_EVENTS.all_cards();
          navigation.navigate('CreditCardList');
        }}
      />
      <MenuRow
        locale="payment_graph"
        icon={CalendarClock}
        hasDot={payments.some(canBePaid)}
        onPress={() => {
          APP_ANALYTIC_EVENTS.payments_schedule();
          navigation.navigate('PaymentSchedule');
        }}
      />
      <MenuRow
        locale="fines_and_recalculates"
        icon={Cctv}
        hasDot={hasCharges}
        onPress={() => {
          APP_ANALYTIC_EVENTS.penalties();
          // The list takes `reload` along, so that the dot can go once the charges have been paid
          // there.
          navigation.navigate('FineList', { onGoBack: reload });
        }}
      />
      <MenuRow
        locale="payment_history"
        icon={ReceiptText}
        onPress={() => {
          APP_ANALYTIC_EVENTS.payments_history();
          navigation.navigate('PaymentHistory');
        }}
      />
      <MenuRow
        locale="toll_road_payment"
        icon={Road}
        isExternal
        onPress={() => {
          APP_ANALYTIC_EVENTS.pay_road();
          links.open(settings.TOLL_ROAD_WEB_SITE);
        }}
      />
    </Page>
  );
}

/**
 * An unpaid month without a `debt_id` can't be paid yet and gives no dot.
 */
const canBePaid = ({ status, debt_id }: PaymentScheduleItem) => !isPayed(status) && Boolean(debt_id);

/** An answer that doesn't come speaks of nothing open. */
async function hasOpenCharges() {
  // Both are asked at once and judged apart, so a bad answer from one doesn't hide what the other
  // tells: with no good answer on fines but two suspended debts the result is still true. A
  // missing `debts` counts as none.
  const [fines, suspended] = await Promise.all([getFines(), getSuspendDebts()]);
  return (
    (isGoodAnswer(fines) && fines.some(({ status }) => !isPayed(status))) ||
    (isGoodAnswer(suspended) && Boolean(suspended.debts?.length))
  );
}

type MenuRowProps = {
  locale: LocaleKey;
  icon: LucideIcon;
  hasDot?: boolean;
  isExternal?: boolean;
  onPress: () => void;
};

/**
 * `icon` and `hasDot` are turned into the picture and value of the Row; the rest goes to it
 * unchanged. `hasDot` may be undefined while the charges are being asked, which the default makes
 * false.
 */
function MenuRow({ icon, hasDot = false, ...rest }: MenuRowProps) {
  const { getLocale } = useLocale();
  return (
    <Row
      {...rest}
      picture={<Icon of={icon} size={30} />}
      value={hasDot && <View role="img" aria-label={getLocale('to_pay_attention')} style={styles.dot} />}
      style={styles.row}
    />
  );
}

/**
 * The page gives up its own padding so that the rows reach both edges, and each row puts
 * PAGE_PADDING back inside.
 */
const styles = StyleSheet.create({
  page: {
    gap: 0,
    paddingTop: 0,
    paddingHorizontal: 0,
    borderTopWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  row: { minHeight: scaleHorizontal(69), paddingHorizontal: PAGE_PADDING },
  dot: { ...scaleCircle(14), marginRight: scaleHorizontal(-4), backgroundColor: APP_COLORS.DARK_RED },
});
