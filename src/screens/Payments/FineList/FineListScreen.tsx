/*
 * Puts the placeholder named FineList inside the error handler that the payment screens share.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function FineListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="FineList" />
    </HandleScreenError>
  );
}
