/*
 * Replaces the stored invitations with the service's. An answer that `isGoodAnswer` rejects
 * empties the list, which also resets the dialog's step.
 */
import { getReceivingInvitations } from '@/api/drivers';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createFetchAction } from '../createFetchAction';
import { additionalDriverInvitesActions } from './additionalDriverInvitesSlice';

export const fetchAdditionalDriverInvites = createFetchAction(
  'additionalDriverInvites/fetch',
  getReceivingInvitations,
  (answer) => additionalDriverInvitesActions.setAll(isGoodAnswer(answer) ? answer : []),
);
