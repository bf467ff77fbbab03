/*
 * Puts the placeholder of the finished subscription screen inside the error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function FinishedSubscribeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="FinishedSubscribe" />
    </HandleScreenError>
  );
}
