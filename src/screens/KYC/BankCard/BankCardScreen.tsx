/*
 * Puts the placeholder of the bank card screen inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function BankCardScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="BankCard" />
    </HandleScreenError>
  );
}
