/*
 * Shows the placeholder named RentFinishLogicFreedom, wrapped in the handler for errors of a
 * screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentFinishLogicFreedomScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentFinishLogicFreedom" />
    </HandleScreenError>
  );
}
