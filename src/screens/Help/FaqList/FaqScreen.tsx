/*
 * Puts the placeholder named "Faq" inside HandleScreenError and passes no props on.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function FaqScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Faq" />
    </HandleScreenError>
  );
}
