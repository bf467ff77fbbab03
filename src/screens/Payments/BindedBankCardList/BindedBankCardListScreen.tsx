/*
 * Wraps the placeholder named CreditCardList in HandleScreenError and adds no state of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function BindedBankCardListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CreditCardList" />
    </HandleScreenError>
  );
}
