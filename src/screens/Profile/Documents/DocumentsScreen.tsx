/*
 * Puts the placeholder for the Documents screen, known by its name, inside the error wrapper.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DocumentsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Documents" />
    </HandleScreenError>
  );
}
