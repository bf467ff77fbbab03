/*
 * Wraps the placeholder of the entry page in the handler for errors of a screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NewYearGameAcceptScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NewYearGameAccept" />
    </HandleScreenError>
  );
}
