/*
 * Puts the placeholder of the `SwitchDrivingList` screen inside the handler of screen errors.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function SwitchDrivingListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="SwitchDrivingList" />
    </HandleScreenError>
  );
}
