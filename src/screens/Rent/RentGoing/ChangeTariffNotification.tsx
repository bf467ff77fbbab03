/*
 * Warns, before a subscription is completed early, how the paid periods are counted anew. The card
 * shows the old and the new tariff side by side, then a row for each paid period with its price,
 * then two buttons. All the figures come in through `data`: this code formats them and calculates
 * no sums. Both choices go back to the owner through callbacks.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Check from 'lucide-react-native/icons/check';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MonthlyBill } from '@/api/rentEnd';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import { showTariffTitle } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { Icon } from '@/shared/Icon';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/**
 * One entry of the bill's list, taken from the API type so that the two can't drift apart.
 * `NonNullable` is needed because the list is optional.
 */
type PaidPeriod = NonNullable<MonthlyBill['payedItems']>[number];

type ChangeTariffNotificationProps = {
  data: Pick<MonthlyBill, 'payedTariff' | 'newTariff' | 'payedItems'>;
  typeOrder: string;
  /**
   * Called by the button that completes the subscription; `modalClose` belongs to the one that
   * extends it.
   */
  continuationsEnding: () => void;
  modalClose: () => void;
};

/** A subscription that ends early is counted by a shorter tariff. Shows what each paid month then comes to. */
export const ChangeTariffNotification = ({
  data: { payedTariff, newTariff, payedItems = [] },
  typeOrder,
  continuationsEnding,
  modalClose,
}: ChangeTariffNotificationProps) => (
  <View style={styles.card}>
    <TextVelmora look="dialogTitle" locale="notification" />
    <ScrollView style={styles.intro} alwaysBounceVertical={false}>
      <TextVelmora look="secondLine" locale="change_tariff_intro" />
    </ScrollView>
    <View style={styles.tariffs}>
      <Tariff typeOrder={typeOrder} months={payedTariff?.duration} color={APP_COLORS.VELMORA_BLUE} />
      <Icon of={ArrowRight} size={20} color={APP_COLORS.GREY} />
      <Tariff typeOrder={typeOrder} months={newTariff?.duration} />
    </View>
    <ScrollView
      style={styles.list}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
    >
      {payedItems.map((item) => (
        <View key={item.sdt} style={styles.row}>
          <TextVelmora look="secondLine" style={styles.period}>
            {printPeriod(item)}
          </TextVelmora>
          <PeriodPrice {...item} />
          <Icon of={Check} size={18} color={APP_COLORS.VELMORA_BLUE} />
        </View>
      ))}
    </ScrollView>
    <View style={styles.buttons}>
      <StepButton kind="side" locale="to_complete_the_subscription" onPress={continuationsEnding} />
      <StepButton kind="out" locale="to_extend_the_subscription" onPress={modalClose} />
    </View>
  </View>
);

/**
 * `months` is optional because the bill may lack a tariff, and `Tariff` then prints 0. Without
 * `color` the text keeps its default, which sets the new tariff apart from the blue one.
 */
type TariffProps = { typeOrder: string; months?: number; color?: string };

function Tariff({ typeOrder, months = 0, color }: TariffProps) {
  const { getLocale, lang } = useLocale();
  // The Russian abbreviation fits every number, the English word doesn't.
  const unit =
    lang === 'en' ? declOfNum(months, getLocalizedDeclMonths()) : getLocale('month_short_with_dot');
  // Non-breaking spaces join the title, the number and the unit, so the name of a tariff isn't
  // split between two lines.
  return (
    <TextVelmora look="secondLine" font="VelmoraSansTextBold" color={color}>
      {[showTariffTitle(typeOrder), months, unit].join(NBSP)}
    </TextVelmora>
  );
}

/** What was paid, or in red what is due for it by the new tariff. */
function PeriodPrice({ price, finePrice }: PaidPeriod) {
  // A period with no price, or a price of zero, gets a word in place of a sum. Past this point a
  // `finePrice` of zero or none falls back to the blue `price`, while any other is printed in red.
  if (!price) return <TextVelmora look="secondLine" locale="cancel_2" />;
  return (
    <TextVelmora
      look="secondLine"
      font="VelmoraSansTextMedium"
      color={finePrice ? APP_COLORS.FIRE_RED_3 : APP_COLORS.VELMORA_BLUE}
    >
      {printPrice(finePrice || price)}
    </TextVelmora>
  );
}

/** "05/03 - 04/04/2026": the days as the service wrote them. */
function printPeriod({ date_start, date_end }: PaidPeriod): string {
  // The dates are cut as text and never become a `Date`, so the phone's time zone can't shift the
  // day. From "2026-03-05", `slice(5, 10)` takes "03-05", which splits into month 03 and day 05.
  // The start is printed without its year.
  const [startMonth, startDay] = date_start.slice(5, 10).split('-');
  const [year, month, day] = date_end.slice(0, 10).split('-');
  return `${startDay}/${startMonth} - ${day}/${month}/${year}`;
}

/**
 * The list may grow to 3.5 rows, and the half row hints that there is more to scroll to. With a
 * row of 40 that is 140. Rows have a fixed height, so the limit holds whatever they contain;
 * change the height here and both follow.
 */
const ROW_HEIGHT = scaleHorizontal(40);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: scaleVertical(12),
    marginHorizontal: scaleHorizontal(6),
    padding: scaleHorizontal(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
  // In low windows it scrolls, so that the sums and the buttons stay in sight.
  intro: { flexGrow: 0, minHeight: scaleHorizontal(40) },
  tariffs: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  list: { flexGrow: 0, flexShrink: 0, maxHeight: ROW_HEIGHT * 3.5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    height: ROW_HEIGHT,
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  period: { flex: 1 },
  buttons: { gap: scaleVertical(12), paddingTop: scaleVertical(12) },
});
