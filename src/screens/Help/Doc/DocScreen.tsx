/*
 * Puts the placeholder named "Doc" inside HandleScreenError, without reading the route.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DocScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Doc" />
    </HandleScreenError>
  );
}
