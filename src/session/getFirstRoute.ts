import { getRootAppState } from '@/store/getRootAppState';

/** Where a start begins: on "Init" for customers about whom the router has to ask, at once on their screen for guests. */
export function getFirstRoute(): 'Init' | 'HomeDrawer' | 'Greetings' {
  const { auth, persistAppState } = getRootAppState();
  if (auth.token) return 'Init';
  return persistAppState.isOnboardingViewed ? 'HomeDrawer' : 'Greetings';
}
