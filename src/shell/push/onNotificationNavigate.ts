import { NavigationService } from '@/navigation/NavigationService';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { openCheckOutcome } from './openCheckOutcome';

/** Opens what a notification is about. The action stands in capitals; an unknown one does nothing. */
export function onNotificationNavigate(action: string) {
  switch (action) {
    case 'YOU_ARE_FINED':
      return NavigationService.navigate('FineList', {});
    case 'APPROVED':
      APP_ANALYTIC_EVENTS.scoring_completed();
      return openCheckOutcome('KYCSuccess');
    case 'PROFILE':
      return NavigationService.navigate('Profile', {});
    case 'BLOCKED':
      return openCheckOutcome('KYCFail');
    case 'PROBLEM':
      return openCheckOutcome('KYCPassport');
    case 'MANUAL_SCORING':
      return NavigationService.navigate('KYCWait', {});
  }
}
