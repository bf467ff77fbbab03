/*
 * Gives the placeholder named NewYearGameTakePresent as the whole screen, wrapped in
 * HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NewYearGameTakePresentScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NewYearGameTakePresent" />
    </HandleScreenError>
  );
}
