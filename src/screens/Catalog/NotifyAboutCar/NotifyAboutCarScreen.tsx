/*
 * Puts the placeholder named "NotifyAboutCar" inside HandleScreenError, without props of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NotifyAboutCarScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NotifyAboutCar" />
    </HandleScreenError>
  );
}
