/*
 * Draws the bill of a rent from props alone: one notice at the top, the rows, and at the bottom
 * the sum with a single button. The price and the stage decide nearly everything: which notice
 * shows, whether a sum or a refund stands above the button, and what the button says. What a press
 * does is up to the caller.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Notice } from '@/shared/cards/Notice';
import { Total } from '@/shared/cards/Total';
import { Page } from '@/shared/pages/Page';
import { Row } from '@/shared/rows/Row';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import type { BillStage } from '../useBill';

/** One row: what it is for, and its value as it is shown. */
export type BillLine = { title: LocaleKey; param: string };

type BillProps = Partial<ScreenProps<'Bill'>> & {
  /** The service has ended the rent. */
  expired?: boolean;
  stage?: BillStage;
  /** Something that matters more now than the usual note. */
  news?: LocaleKey;
  /**
   * Titles serve as React keys, so each may occur only once in a bill.
   */
  data?: BillLine[];
  /** In roubles. Nothing is left to pay only when it is 0. */
  totalPrice?: number;
  /**
   * Shown as a sum only when nothing is left to pay: with a price of 700 and a refund of 5000, the
   * bottom shows just the 700.
   */
  refund?: number;
  pending?: boolean;
  onButtonPress?: () => void;
};

/** What a rent comes to in the end. */
export function Bill({
  expired = false,
  stage = 'running',
  news,
  data = [],
  totalPrice,
  refund = 0,
  pending,
  onButtonPress,
}: BillProps) {
  const { getLocale } = useLocale();
  // An unknown price isn't 0, so it counts as unpaid: the button offers payment, though no sum is
  // shown.
  const isPaid = totalPrice === 0;
  const isSettled = stage === 'settled';
  // The sentence about the debt is `false` when nothing is owed, and the filter below drops it
  // before joining.
  const warning = [getLocale('subscription_ended_text'), !isPaid && getLocale('need_to_pay_debt')];
  // The notices exclude one another in order of weight: settled, then news, then an expired rent,
  // then the usual note, which a paid bill goes without.
  return (
    <Page
      bottom={
        <>
          {Boolean(totalPrice) && <Total isPaidNow sum={totalPrice ?? 0} />}
          {isPaid && refund !== 0 && <Total isPaidNow label="total_to_refund" sum={refund} />}
          <StepButton
            locale={isSettled ? 'further' : isPaid ? 'to_complete_the_subscription' : 'to_pay'}
            pending={pending}
            onPress={onButtonPress}
          />
        </>
      }
    >
      {isSettled ? (
        <Notice locale="bill_is_settled" />
      ) : news ? (
        <Notice kind="soon" locale={news} aria-live="polite" />
      ) : expired ? (
        <Notice kind="overdue" icon={TriangleAlert}>
          {warning.filter(Boolean).join(' ')}
        </Notice>
      ) : (
        !isPaid && (
          <Notice
            locale={
              stage === 'ended'
                ? 'rent_has_ended'
                : 'the_subscription_will_be_completed_after_payment_of_the_additional_costs'
            }
          />
        )
      )}
      <View>
        {data.map(({ title, param }) => (
          <Row
            key={title}
            locale={title}
            value={<Value isPeriod={title === PERIOD}>{param}</Value>}
            style={title === PERIOD && styles.period}
          />
        ))}
      </View>
    </Page>
  );
}

/**
 * Stands below `Bill`, which is fine because it is read only when a component renders, after the
 * module has loaded.
 */
const PERIOD: LocaleKey = 'the_subscription_period';

/**
 * Spaces become non-breaking ones, so a value such as "10.03.2026 — 12.03.2026" stays on one line.
 */
const Value = ({ isPeriod, children }: { isPeriod: boolean; children: string }) => (
  <TextVelmora
    font="VelmoraSansTextBold"
    size={isPeriod ? 14 : 16}
    lineHeight={22}
    color={isPeriod ? APP_COLORS.MAIN_DARK : APP_COLORS.VELMORA_BLUE}
    style={styles.value}
  >
    {children.replaceAll(' ', NBSP)}
  </TextVelmora>
);

const styles = StyleSheet.create({
  period: { gap: scaleHorizontal(8) }, // two whole dates leave little room
  value: { flexShrink: 0 }, // titles break, values don't
});
