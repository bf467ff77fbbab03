/*
 * Puts the placeholder inside the error wrapper; its name is InsurancePolicy, unlike that of the
 * component.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function InsurancePoliciesScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="InsurancePolicy" />
    </HandleScreenError>
  );
}
