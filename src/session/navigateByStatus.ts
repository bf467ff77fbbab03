import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import type { UserProfile } from '@/api/client';
import type { VehicleId } from '@/api/VehicleId';
import type { Continuation } from '@/base/Continuation';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { clearVerificationPhotos } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { navigateByStatusOnlyAuthorized } from './navigateByStatusOnlyAuthorized';
import { needBindCreditCard } from './needBindCreditCard';

type NavigateByStatusOptions = {
  profileData: Partial<UserProfile>;
  /** The car that was in hand before the start. */
  parentProps?: { vehicleID: VehicleId };
  isFirstRunApp?: boolean;
  /** Where a registered customer goes on, now or after the checks that are still missing. */
  callbackToContinueFlow?: Continuation;
};

type StatusRoute = 'KYCPassport' | 'KYCCardValidation' | 'KYCWait' | 'KYCFail' | 'AuthError';

/** Leads a person to what their status asks for, and gives what the continuation gave. */
export async function navigateByStatus({
  profileData,
  parentProps = { vehicleID: '' },
  isFirstRunApp = false,
  callbackToContinueFlow: onSuccess,
}: NavigateByStatusOptions): Promise<unknown> {
  const { status, email } = profileData;
  const go: typeof NavigationService.navigate<StatusRoute> = isFirstRunApp
    ? NavigationService.resetRoot<StatusRoute>
    : NavigationService.navigate<StatusRoute>;

  switch (status) {
    case CARVESTA_USER_STATUSES.REGISTRATION_COMPLETED:
      if (isFirstRunApp) return navigateByStatusOnlyAuthorized(profileData, parentProps);
      return onSuccess ? onSuccess() : navigationResetToHome();

    case CARVESTA_USER_STATUSES.REGISTRATION:
      APP_ANALYTIC_EVENTS.registration_started();
      return go('KYCPassport', { onSuccess });

    case CARVESTA_USER_STATUSES.REGISTRATION_RETAKE_PHOTO:
      APP_ANALYTIC_EVENTS.registration_started(true);
      return go('KYCPassport', { onSuccess });

    case CARVESTA_USER_STATUSES.DOC_CHECK:
    case CARVESTA_USER_STATUSES.DOC_CHECK1:
    case CARVESTA_USER_STATUSES.DOC_CHECK2:
    case CARVESTA_USER_STATUSES.DOC_CHECK3:
      APP_ANALYTIC_EVENTS.docs_checked();
      // The service has the photos: the application may have been closed before it heard so.
      store.dispatch(clearVerificationPhotos());
      if (needBindCreditCard(profileData)) return go('KYCCardValidation', { email, onSuccess });
      return go('KYCWait', { onSuccess });

    case CARVESTA_USER_STATUSES.CARD_BINDING_NEEDED:
      return go('KYCCardValidation', { email, onSuccess });

    case CARVESTA_USER_STATUSES.BLOCKED:
    case CARVESTA_USER_STATUSES.USER_NOT_FOUND:
      APP_ANALYTIC_EVENTS.scoring_not_completed();
      return go('KYCFail');

    case undefined: // no profile came
      return go('AuthError');

    default:
      if (isFirstRunApp) navigationResetToHome();
  }
}
