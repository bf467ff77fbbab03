/*
 * Puts the placeholder named Congratulations inside HandleScreenError, without state or props of
 * its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CongratulationsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Congratulations" />
    </HandleScreenError>
  );
}
