/*
 * Puts the placeholder named FineDetails inside the error handler that the payment screens share.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function FineDetailsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="FineDetails" />
    </HandleScreenError>
  );
}
