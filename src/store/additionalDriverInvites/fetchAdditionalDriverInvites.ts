import { getReceivingInvitations } from '@/api/drivers';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createDialogFetch } from '../createDialogFetch';
import { additionalDriverInvitesActions } from './additionalDriverInvitesSlice';

export const fetchAdditionalDriverInvites = createDialogFetch(
  'additionalDriverInvites/fetch',
  getReceivingInvitations,
  (answer) => additionalDriverInvitesActions.setAll(isGoodAnswer(answer) ? answer : []),
);
