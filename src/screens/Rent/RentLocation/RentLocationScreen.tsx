/*
 * Puts the placeholder named RentLocation inside the shared handler of screen errors.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentLocationScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentLocation" />
    </HandleScreenError>
  );
}
