/*
 * Gives the placeholder named NewYearGameMap as the whole screen, wrapped in HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NewYearGameMapScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NewYearGameMap" />
    </HandleScreenError>
  );
}
