import { useState } from 'react';
import { useStore } from 'react-redux';

import { acceptOrRejectAddDriver, getReceivingInvitations } from '@/api/drivers';
import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { withinTime } from '@/session/withinTime';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import {
  selectAdditionalDriverInviteStep,
  selectFirstAdditionalDriverInvite,
  setAdditionalDriverInvitesActionsStep,
} from '@/store/additionalDriverInvites/additionalDriverInvitesSlice';
import { fetchAdditionalDriverInvites } from '@/store/additionalDriverInvites/fetchAdditionalDriverInvites';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { closeDialog } from '../closeDialog';
import { putAsideDialog } from '../putAsideDialog';

type InviteStep = 'request' | 'accept' | 'decline' | 'congratulations';

/** The first invitation and the customer's way to an answer. New data of the backend lead back to the start. */
export function useAdditionalDriverInvites(modalName: string) {
  const invite = useAppSelector(selectFirstAdditionalDriverInvite);
  const storedStep = useAppSelector(selectAdditionalDriverInviteStep) as InviteStep | null;
  const [isLeaving, setIsLeaving] = useState(false);
  const [problem, setProblem] = useState<ActionProblem>();
  const [confirmUserPhoneNumber, setConfirmUserPhoneNumber] = useState('');
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  function goTo(next: InviteStep) {
    setConfirmUserPhoneNumber('');
    setProblem(undefined);
    dispatch(setAdditionalDriverInvitesActionsStep(next));
  }

  async function finish() {
    setIsLeaving(true);
    const hasNewList = await withinTime(dispatch(fetchAdditionalDriverInvites()));
    dispatch(hasNewList ? closeDialog(modalName) : putAsideDialog(modalName));
  }

  const { run: accept, isRunning: isAccepting } = useAction(() => acceptOnce(invite.sessionId), {
    onDone() {
      // The list may have been loaded anew meanwhile: nobody is congratulated on another invitation.
      const first = selectFirstAdditionalDriverInvite(store.getState());
      if (first?.sessionId === invite.sessionId) goTo('congratulations');
    },
    onFailed: setProblem,
  });
  const { run: decline, isRunning: isDeclining } = useAction(() => declineOnce(invite.sessionId), {
    onDone: finish,
    onFailed: setProblem,
  });
  const begin = (answer: () => Promise<void>) => () => {
    setProblem(undefined);
    void answer();
  };
  const pending = isAccepting || isDeclining || isLeaving;

  return {
    invite,
    // New data arrive without a step. While an answer is under way, they are not shown yet.
    step: storedStep ?? (pending ? null : 'request'),
    card: { modalName, pending, problem },
    confirmation: { confirmUserPhoneNumber, setConfirmUserPhoneNumber },
    goTo,
    accept: begin(accept),
    decline: begin(decline),
    finish,
  };
}

/** The customer may drive the car already although the answer was lost. */
async function acceptOnce(sessionId: string) {
  const answer = await acceptOrRejectAddDriver(sessionId, true);
  if (isGoodAnswer(answer)) return answer;
  const drivings = await getActiveDrivings();
  return (isGoodAnswer(drivings) && drivings.some(({ session_id: id }) => id === sessionId)) || answer;
}

/** The invitation may be gone already although the answer was lost. */
async function declineOnce(sessionId: string) {
  const answer = await acceptOrRejectAddDriver(sessionId, false);
  if (isGoodAnswer(answer)) return answer;
  const invites = await getReceivingInvitations();
  return (isGoodAnswer(invites) && invites.every((invite) => invite.sessionId !== sessionId)) || answer;
}
