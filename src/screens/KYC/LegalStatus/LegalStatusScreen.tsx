/*
 * Renders a placeholder named "LegalStatus" inside HandleScreenError, and takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function LegalStatusScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="LegalStatus" />
    </HandleScreenError>
  );
}
