/*
 * Draws one charge as a card without state of its own. The `status` sorts it into paid, cancelled
 * or due, and `debtID` then tells a due one that can be paid now from one that is only announced.
 * These few flags, worked out before the markup, choose the colours, the note below the sum and
 * whether there is a pay button. Both presses are left to the caller.
 */
import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PressableView } from '@/shared/buttons/PressableView';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { isCancelled, isPayed } from './chargeStatus';

type PaymentCardProps = {
  /** Its place in the list: the first card has a line above it too. */
  index?: number;
  icon: LucideIcon;
  text: string;
  /**
   * `false` is allowed so that a caller can pass a condition directly; the line is then left out.
   */
  vehicleInfo?: string | false;
  date: string;
  price?: number | string;
  status?: string;
  /** Only what has one can be paid here. */
  debtID?: string | number;
  /**
   * Reachable only on a charge that is due and has a `debtID`, as no other gets the button.
   */
  onButtonPressed?: () => void;
  /** Its payment is being opened. */
  paymentPending?: boolean;
  disabled?: boolean;
  /**
   * Without it the card has no chevron either.
   */
  onDetailsPressed?: () => void;
  /** Explains why a charge was cancelled. */
  toggleModalInfoCanceledPayment?: () => void;
  /** Until when to pay what can't be paid yet. */
  toPay?: string;
  /**
   * Changes just the words on a paid card: that no payment was needed, instead of that it was
   * paid.
   */
  isPromotionBonus?: boolean;
};

/** A fine, a recalculation or a month of a rent: what it is for, what it costs, and whether it is paid. */
export function PaymentCard({
  index,
  icon,
  text,
  vehicleInfo,
  date,
  price = 0,
  status,
  debtID,
  onButtonPressed,
  paymentPending = false,
  disabled = false,
  onDetailsPressed,
  toggleModalInfoCanceledPayment,
  toPay,
  isPromotionBonus = false,
}: PaymentCardProps) {
  const { getLocale } = useLocale();
  const isPaid = isPayed(status);
  const isOff = isCancelled(status);
  const isDue = !isPaid && !isOff;
  // Red stands for what has a debt to pay now, blue for what has none yet. A paid charge takes
  // neither, while a cancelled one still gets its colour from here.
  const dueColor = debtID ? APP_COLORS.FIRE_RED_3 : APP_COLORS.VELMORA_BLUE;

  // The button isn't disabled on the card whose payment is opening, so that it shows as pending
  // instead. If a list disables all its cards while debt 7 is opened, the button of card 7 gets
  // `pending` true and `disabled` false, and the others the reverse. The details can't be pressed
  // on any of them.
  return (
    <View style={[styles.card, index === 0 && styles.first]}>
      <PressableView style={styles.charge} disabled={disabled} onPress={onDetailsPressed}>
        <View style={isPaid && styles.faded}>
          <Icon of={icon} />
        </View>
        <View style={styles.texts}>
          <View style={styles.line}>
            <TextVelmora look="textStrong" style={styles.fill}>
              {text}
            </TextVelmora>
            {onDetailsPressed && (
              <View style={styles.chevron}>
                <Icon of={ChevronRight} size={20} color={APP_COLORS.GREY} />
              </View>
            )}
          </View>
          {vehicleInfo && (
            <TextVelmora look="secondLine" color={APP_COLORS.TEXT_DARK_GRAY_3}>
              {vehicleInfo}
            </TextVelmora>
          )}
          <View style={[styles.line, styles.sum]}>
            <TextVelmora look="secondLine" font="VelmoraSansTextBold" style={styles.fill}>
              {date}
            </TextVelmora>
            <Price sum={price} isCancelled={isOff} color={isPaid ? APP_COLORS.MAIN_DARK : dueColor} />
          </View>
          {isPaid && <Settled locale={isPromotionBonus ? 'bonus_doesnt_require_payment' : 'paid'} />}
          {isDue && !debtID && toPay && <TextVelmora look="secondLine">{toPay}</TextVelmora>}
        </View>
      </PressableView>
      {isOff && (
        <View style={styles.cancelled}>
          <Settled locale="charge_has_been_canceled" />
          {toggleModalInfoCanceledPayment && (
            <Touchable
              hitSlop={scaleHorizontal(12)}
              accessibilityLabel={getLocale('to_pay_attention')}
              onPress={toggleModalInfoCanceledPayment}
            >
              <Icon of={Info} size={20} color={APP_COLORS.GREY} />
            </Touchable>
          )}
        </View>
      )}
      {isDue && debtID && (
        <StepButton
          kind="side"
          locale="to_pay"
          accessibilityHint={text}
          pending={paymentPending}
          disabled={disabled && !paymentPending}
          style={styles.button}
          onPress={onButtonPressed}
        />
      )}
    </View>
  );
}

/**
 * The check mark and words for what needs no more payment, whether paid or cancelled. It may
 * shrink, so that long words wrap and leave room for the info icon beside them.
 */
const Settled = ({ locale }: { locale: LocaleKey }) => (
  <View style={styles.settled}>
    <Icon of={Check} size={16} color={APP_COLORS.VELMORA_BLUE} />
    <TextVelmora look="secondLine" locale={locale} style={styles.shrink} />
  </View>
);

/**
 * 40 before scaling, of which 16 repeat the gap of `charge`. The cancelled line stands outside
 * that row and has to be indented by hand, so change both together.
 */
const TEXTS_START = scaleHorizontal(24 + 16);

/**
 * Each card draws the line below it, and only the first one above, so that two neighbours share
 * one line.
 */
const styles = StyleSheet.create({
  card: {
    padding: scaleHorizontal(16),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  first: { borderTopWidth: 1 },
  charge: { flexDirection: 'row', gap: scaleHorizontal(16) },
  faded: { opacity: 0.3 },
  texts: { flex: 1, gap: scaleHorizontal(4) },
  line: { flexDirection: 'row', gap: scaleHorizontal(12) },
  sum: { alignItems: 'baseline' },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  // Its tip stands on the page's edge.
  chevron: { marginRight: scaleHorizontal(-7) },
  settled: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: scaleHorizontal(8) },
  cancelled: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(8),
    marginTop: scaleHorizontal(4),
    marginLeft: TEXTS_START,
  },
  button: { marginTop: scaleHorizontal(12) },
});
