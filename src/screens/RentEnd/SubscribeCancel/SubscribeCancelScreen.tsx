/*
 * Shows the placeholder named SubscribeCancel, wrapped in the handler for errors of a screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function SubscribeCancelScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="SubscribeCancel" />
    </HandleScreenError>
  );
}
