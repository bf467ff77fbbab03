import { connectFetchApi } from '@/api/connectFetchApi';
import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/shared/session/logout';
import { getRootAppState } from '@/store/getRootAppState';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { connectIdentity } from '@packages/identity';

/** Hands lower layers what they need of higher ones. Called once, before the first view. */
export function connect() {
  connectIdentity({ logout });
  connectFetchApi({
    onUserBlocked() {
      APP_ANALYTIC_EVENTS.scoring_not_completed();
      NavigationService.navigate('KYCFail');
    },
    getUserTimezone: () => selectUserTimezone(getRootAppState()),
  });
}
