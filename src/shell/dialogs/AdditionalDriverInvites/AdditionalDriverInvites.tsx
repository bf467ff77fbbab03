/*
 * Draws one of four dialogs, chosen by the step that `useAdditionalDriverInvites` returns. The
 * hook holds the invitation, the typed digits and the state of a running answer; the buttons
 * merely call back into it, to change the step or to send the answer. Accepting leads from
 * 'request' through 'accept' to 'congratulations', while declining ends without a further dialog.
 */
import { printPlate } from '@/shared/texts/printPlate';

import { AdditionalDriverAcceptInviteModal } from './AdditionalDriverAcceptInviteModal';
import { AdditionalDriverCongratulationsModal } from './AdditionalDriverCongratulationsModal';
import { AdditionalDriverDeclineInviteModal } from './AdditionalDriverDeclineInviteModal';
import { AdditionalDriverRequestModal } from './AdditionalDriverRequestModal';
import { useAdditionalDriverInvites } from './useAdditionalDriverInvites';

/** Somebody wants the customer to drive their car too: the question, a confirmation, and congratulations. */
export function AdditionalDriverInvites({ modalName }: { modalName: string }) {
  const { invite, step, card, confirmation, goTo, accept, decline, finish } =
    useAdditionalDriverInvites(modalName);
  // The hooks have run by now, so returning early is allowed here. The code below may rely on an
  // invitation.
  if (!invite) return null;

  const license = invite.vehicle?.license;
  // A missing or empty plate becomes a dash, which keeps the sentences around it whole.
  const vehicleLicense = license ? printPlate(license) : '—';
  switch (step) {
    // Nothing is sent from this step, so it gets the name without the pending state and the
    // problem.
    case 'request':
      return (
        <AdditionalDriverRequestModal
          modalName={modalName}
          tenant={invite.tenant}
          vehicleLicense={vehicleLicense}
          onPrimaryButtonPress={() => goTo('accept')}
          onSecondaryButtonPress={() => goTo('decline')}
        />
      );
    case 'accept':
      return (
        <AdditionalDriverAcceptInviteModal
          {...card}
          {...confirmation}
          onPrimaryButtonPress={accept}
          onSecondaryButtonPress={() => goTo('request')}
        />
      );
    case 'decline':
      return (
        <AdditionalDriverDeclineInviteModal
          {...card}
          vehicleLicense={vehicleLicense}
          onPrimaryButtonPress={decline}
          onSecondaryButtonPress={() => goTo('accept')}
        />
      );
    case 'congratulations':
      return (
        <AdditionalDriverCongratulationsModal
          {...card}
          vehicleLicense={vehicleLicense}
          onPrimaryButtonPress={finish}
        />
      );
    // A null step ends here: the list was replaced during an answer, and the next question waits
    // until that is over.
    default:
      return null;
  }
}
