/*
 * Renders ScreenPlaceholder with the name LegalEntityPaymentWait inside HandleScreenError, and
 * takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function LegalEntityPaymentWaitScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="LegalEntityPaymentWait" />
    </HandleScreenError>
  );
}
