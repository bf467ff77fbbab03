/*
 * Shows a placeholder under the name ExtendSubscribeWebview, with HandleScreenError wrapped around
 * it.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ExtendSubscribeWebviewScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ExtendSubscribeWebview" />
    </HandleScreenError>
  );
}
