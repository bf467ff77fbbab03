/*
 * Shows a placeholder under the name ExtendSubscribe, with HandleScreenError wrapped around it.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ExtendSubscribeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ExtendSubscribe" />
    </HandleScreenError>
  );
}
