/*
 * Puts the placeholder for RentContract inside HandleScreenError, and takes no props itself.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentContractScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentContract" />
    </HandleScreenError>
  );
}
