import { navigationResetToHome } from '@/navigation/navigationResetToHome';

/** Leads from "Init" to the first screen that fits the customer. */
export function openFirstScreen() {
  navigationResetToHome();
}
