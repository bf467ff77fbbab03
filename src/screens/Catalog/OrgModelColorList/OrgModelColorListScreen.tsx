/*
 * Puts the placeholder named "OrgModelColorList" inside HandleScreenError, without props of its
 * own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgModelColorListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgModelColorList" />
    </HandleScreenError>
  );
}
