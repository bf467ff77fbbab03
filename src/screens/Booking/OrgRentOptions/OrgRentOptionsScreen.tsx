/*
 * Shows a placeholder under the name OrgRentOptions, wrapped in the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgRentOptionsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgRentOptions" />
    </HandleScreenError>
  );
}
