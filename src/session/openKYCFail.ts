import { NavigationService } from '@/navigation/NavigationService';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** Tells a customer that the service has turned them away. Many answers say so at once: one page is enough. */
export function openKYCFail() {
  if (NavigationService.getState()?.routes.at(-1)?.name === 'KYCFail') return;
  APP_ANALYTIC_EVENTS.scoring_not_completed();
  NavigationService.navigate('KYCFail');
}
