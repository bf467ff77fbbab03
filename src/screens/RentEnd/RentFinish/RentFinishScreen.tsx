/*
 * Shows the placeholder named RentFinish, wrapped in the handler for errors of a screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentFinishScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentFinish" />
    </HandleScreenError>
  );
}
