/*
 * Puts the placeholder for the DebugScreen screen, known by its name, inside the error wrapper.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DebugScreenScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="DebugScreen" />
    </HandleScreenError>
  );
}
