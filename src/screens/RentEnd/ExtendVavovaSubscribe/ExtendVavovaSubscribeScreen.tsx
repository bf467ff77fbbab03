/*
 * Puts the placeholder of the Vavova extension screen, found by name, inside the error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ExtendVavovaSubscribeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ExtendVavovaSubscribe" />
    </HandleScreenError>
  );
}
