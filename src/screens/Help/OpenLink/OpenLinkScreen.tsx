/*
 * Puts the placeholder named "OpenLink" inside HandleScreenError and reads no address itself.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OpenLinkScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OpenLink" />
    </HandleScreenError>
  );
}
