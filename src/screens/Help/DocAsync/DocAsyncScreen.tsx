/*
 * Puts the placeholder named "DocAsync" inside HandleScreenError and reads no parameters.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DocAsyncScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="DocAsync" />
    </HandleScreenError>
  );
}
