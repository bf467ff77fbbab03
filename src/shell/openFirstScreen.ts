import { router } from '@/session/router';
import { routerWithPinCode } from '@/session/routerWithPinCode';

/** Leads from "Init" to the first screen that fits the customer. */
export function openFirstScreen() {
  if (!routerWithPinCode()) void router(true);
}
