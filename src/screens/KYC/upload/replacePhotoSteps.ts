import type { RouteParams } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { needBindCreditCard } from '@/session/needBindCreditCard';
import { getRootAppState } from '@/store/getRootAppState';

import { replacePages } from '../replacePages';

export const isPhotoStep = ({ name }: { name: string }) => name === 'KYCPassport' || name === 'KYCEmail';

/** Leads on from the photos, which are sent. Nobody comes back to them, and who has left them stays where they are. */
export function replacePhotoSteps(email?: string) {
  const routes = NavigationService.getState()?.routes ?? [];
  const photos = routes.find(({ name }) => name === 'KYCPassport')?.params as RouteParams['KYCPassport'];
  const onSuccess = photos?.onSuccess;
  const nextStep = needBindCreditCard(getRootAppState().profile.origin)
    ? NavigationService.makeResetRouteItem('KYCCardValidation', { email, onSuccess })
    : NavigationService.makeResetRouteItem('KYCWait', { onSuccess });
  replacePages(isPhotoStep, nextStep);
}
