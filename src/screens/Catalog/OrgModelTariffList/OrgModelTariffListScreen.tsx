/*
 * Puts the placeholder named "OrgModelTariffList" inside HandleScreenError, without props of its
 * own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgModelTariffListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgModelTariffList" />
    </HandleScreenError>
  );
}
