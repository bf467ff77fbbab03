/*
 * Puts the placeholder named "OrgCatalogue" inside HandleScreenError, without props of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgCatalogueScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgCatalogue" />
    </HandleScreenError>
  );
}
