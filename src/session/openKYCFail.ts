import { NavigationService } from '@/navigation/NavigationService';
import { getRootAppState } from '@/store/getRootAppState';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** Tells a customer that the service has turned them away. Every answer says so: to be told once is enough. */
export function openKYCFail() {
  const isOpen = NavigationService.getState()?.routes.at(-1)?.name === 'KYCFail';
  if (isOpen || getRootAppState().appState.isRefusalSeen) return;
  APP_ANALYTIC_EVENTS.scoring_not_completed();
  NavigationService.navigate('KYCFail');
}
