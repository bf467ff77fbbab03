/*
 * Renders ScreenPlaceholder with the name LegalEntityRegistrationFail inside HandleScreenError,
 * and takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function LegalEntityRegistrationFailScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="LegalEntityRegistrationFail" />
    </HandleScreenError>
  );
}
