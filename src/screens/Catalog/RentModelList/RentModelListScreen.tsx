/*
 * Renders the placeholder named RentModelList within HandleScreenError and hands it nothing else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelList" />
    </HandleScreenError>
  );
}
