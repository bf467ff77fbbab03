/*
 * Gives the placeholder named NewYearGameRating as the whole screen, wrapped in HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NewYearGameRatingScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NewYearGameRating" />
    </HandleScreenError>
  );
}
