import { useIsAtRest } from '@/shared/useIsAtRest';
import { useCustomer } from '@packages/customer-profile';

/** Loads the customer's record for the screens that follow. Apart, since it changes field by field. */
export const CustomerRecord = () => useIsAtRest() && <LoadedRecord />;

function LoadedRecord() {
  useCustomer();
  return null;
}
