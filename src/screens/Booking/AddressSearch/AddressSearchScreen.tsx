/*
 * Shows the `AddressSearch` placeholder inside the common error wrapper.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function AddressSearchScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="AddressSearch" />
    </HandleScreenError>
  );
}
