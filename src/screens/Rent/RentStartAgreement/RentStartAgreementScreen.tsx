/*
 * Puts the placeholder named RentStartAgreement inside the shared handler of screen errors.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentStartAgreementScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentStartAgreement" />
    </HandleScreenError>
  );
}
