import type { RouteName, RouteParams } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';

/** They lead on to the congratulations by themselves, and from there to what the customer came for. */
const WAITING_PAGES = ['KYCWait', 'KYCCardValidation'];

/** Shows what has come of the check of the documents. */
export function openCheckOutcome(route: Extract<RouteName, 'KYCSuccess' | 'KYCFail' | 'KYCPassport'>) {
  const { name = '', params } = NavigationService.getState()?.routes.at(-1) ?? {};
  const isAwaited = WAITING_PAGES.includes(name) && (params as RouteParams['KYCWait'])?.onSuccess;
  if (route !== 'KYCSuccess' || !isAwaited) NavigationService.navigate(route, {});
}
