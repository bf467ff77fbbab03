/*
 * Wraps the placeholder for the date change screen in the shared error handler, and adds nothing
 * else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentDateChangeFreedomScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentDateChangeFreedom" />
    </HandleScreenError>
  );
}
