/*
 * Puts the placeholder named "OpenVideoLink" inside HandleScreenError and passes no props on.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OpenVideoLinkScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OpenVideoLink" />
    </HandleScreenError>
  );
}
