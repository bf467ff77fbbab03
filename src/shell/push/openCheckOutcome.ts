import type { RouteName, RouteParams } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';

/** They lead on to the congratulations by themselves, and from there to what the customer came for. */
const WAITING_PAGES = ['KYCWait', 'KYCCardValidation'];

export type CheckOutcome = Extract<RouteName, 'KYCSuccess' | 'KYCFail' | 'KYCPassport'>;

/** Shows what has come of the check of the documents. */
export function openCheckOutcome(route: CheckOutcome) {
  const { name = '', params } = NavigationService.getState()?.routes.at(-1) ?? {};
  const leadsOnByItself =
    route === 'KYCSuccess' && WAITING_PAGES.includes(name) && (params as RouteParams['KYCWait'])?.onSuccess;
  if (!leadsOnByItself) NavigationService.navigate(route, {});
}
