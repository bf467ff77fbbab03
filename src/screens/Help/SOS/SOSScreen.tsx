/*
 * Shows a placeholder named "SOS", wrapped in HandleScreenError, and keeps no state of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function SOSScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="SOS" />
    </HandleScreenError>
  );
}
