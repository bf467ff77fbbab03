/*
 * Puts the placeholder of the bank search screen inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function BankSearchScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="BankSearch" />
    </HandleScreenError>
  );
}
