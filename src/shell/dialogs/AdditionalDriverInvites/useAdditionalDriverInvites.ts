import { useState } from 'react';
import { useStore } from 'react-redux';

import { acceptOrRejectAddDriver } from '@/api/drivers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { withinTime } from '@/session/withinTime';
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
  const [pending, setPending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [confirmUserPhoneNumber, setConfirmUserPhoneNumber] = useState('');
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  // New data arrive without a step. While an answer is under way, they are not shown yet.
  const step = storedStep ?? (pending ? null : 'request');

  function goTo(next: InviteStep) {
    setConfirmUserPhoneNumber('');
    setHasFailed(false);
    dispatch(setAdditionalDriverInvitesActionsStep(next));
  }

  async function send(success: boolean) {
    setPending(true);
    setHasFailed(false);
    const hasArrived = isGoodAnswer(await acceptOrRejectAddDriver(invite.sessionId, success));
    setHasFailed(!hasArrived);
    return hasArrived;
  }

  async function accept() {
    const isAccepted = await send(true);
    setPending(false);
    // The list may have been loaded anew meanwhile: nobody is congratulated on another invitation.
    const isStillFirst = selectFirstAdditionalDriverInvite(store.getState())?.sessionId === invite.sessionId;
    if (isAccepted && isStillFirst) goTo('congratulations');
  }

  async function decline() {
    if (await send(false)) await finish();
    else setPending(false);
  }

  async function finish() {
    setPending(true);
    const hasNewList = await withinTime(dispatch(fetchAdditionalDriverInvites()));
    dispatch(hasNewList ? closeDialog(modalName) : putAsideDialog(modalName));
  }

  return {
    invite,
    step,
    card: { modalName, pending, hasFailed },
    confirmation: { confirmUserPhoneNumber, setConfirmUserPhoneNumber },
    goTo,
    accept,
    decline,
    finish,
  };
}
