import { useCustomer } from '@packages/customer-profile';

/** Loads the customer's record for the screens that follow. Apart, since it changes field by field. */
export function CustomerRecord() {
  useCustomer();
  return null;
}
