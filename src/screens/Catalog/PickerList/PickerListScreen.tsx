/*
 * Puts the placeholder named "PickerList" inside HandleScreenError, without props of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PickerListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PickerList" />
    </HandleScreenError>
  );
}
