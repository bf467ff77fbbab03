import { CommonActions } from '@react-navigation/native';

import { NavigationService } from '@/navigation/NavigationService';
import type { RouteRecord } from '@/navigation/NavigationService';
import { needBindCreditCard } from '@/session/needBindCreditCard';
import { getRootAppState } from '@/store/getRootAppState';

const isPhotoStep = ({ name }: { name: string }) => name === 'KYCPassport' || name === 'KYCEmail';

/** Leads on from the photos, which are sent. Nobody comes back to them, and who has left them stays where they are. */
export function replacePhotoSteps(email?: string) {
  const state = NavigationService.getState();
  const place = state?.routes.findIndex(isPhotoStep) ?? -1;
  if (!state || place < 0) return;

  const nextStep = needBindCreditCard(getRootAppState().profile.origin)
    ? NavigationService.makeResetRouteItem('KYCCardValidation', { email })
    : NavigationService.makeResetRouteItem('KYCWait');
  const below = state.routes.slice(0, place);
  const above = state.routes.slice(place).filter((route) => !isPhotoStep(route));
  const routes = [...below, nextStep, ...above] as RouteRecord[];
  NavigationService.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}
