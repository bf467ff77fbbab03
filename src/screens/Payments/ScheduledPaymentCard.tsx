/*
 * Turns an item of the payment schedule into a PaymentCard, with the period as its date and a
 * promotion type as the sign of a bonus. Props given by the caller are spread last and so win over
 * the derived ones.
 */
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import type { ComponentProps } from 'react';

import type { PaymentScheduleItem } from '@/api/payments';
import { useLocale } from '@packages/localisation';

import { PaymentCard } from './PaymentCard';

/**
 * Partial, since the item supplies the card's main props; payment alone is required.
 */
type ScheduledPaymentCardProps = Partial<ComponentProps<typeof PaymentCard>> & {
  payment: PaymentScheduleItem;
};

/** One month of a rent. */
export function ScheduledPaymentCard({ payment, ...rest }: ScheduledPaymentCardProps) {
  const { text } = useLocale('subscribe_payment');
  const { description = '', date_start, date_end, price, status, promotionType } = payment;
  return (
    <PaymentCard
      icon={ReceiptText}
      text={`${text} ${description}`.trim()}
      date={`${date_start} - ${date_end}`}
      price={price}
      status={status}
      isPromotionBonus={Boolean(promotionType)}
      {...rest}
    />
  );
}
