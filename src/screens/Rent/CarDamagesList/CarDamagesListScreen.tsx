/*
 * Puts the placeholder named CarDamagesList inside HandleScreenError, without state or props of
 * its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CarDamagesListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CarDamagesList" />
    </HandleScreenError>
  );
}
