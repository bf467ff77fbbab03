/*
 * Shows a placeholder under the name OrgRentMap, wrapped in the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgRentMapScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgRentMap" />
    </HandleScreenError>
  );
}
