/*
 * Puts the placeholder named "OrgModelFuelList" inside HandleScreenError, without props of its
 * own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgModelFuelListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgModelFuelList" />
    </HandleScreenError>
  );
}
