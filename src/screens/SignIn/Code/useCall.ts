/*
 * Asks the service to call the customer with the code, and turns the answer into state. A good
 * answer starts the countdown and is announced through `onCalled`; any other leaves a problem to
 * show. The first request and the later ones both end in `takeAnswer`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { setAllowDev } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { authGetAuthCode, SERVICES } from '@packages/identity';
import type { AuthCodeResponse } from '@packages/identity';
import type { FetchOutcome } from '@packages/request';

import { getProblem } from './getProblem';
import type { Problem } from './getProblem';
import { useCountdown } from './useCountdown';

/**
 * A rejected request becomes `undefined`, which `getProblem` takes for a time-out and answers with
 * `check_connection`.
 */
const requestCall = (phone: string) =>
  authGetAuthCode(phone, SERVICES.VELMORA_CARVESTA.projectId).catch(() => undefined);

/** The call that tells the code: one as soon as the screen opens, then one whenever the customer asks for it. */
export function useCall(phone: string, onCalled: () => void) {
  const dispatch = useAppDispatch();
  const { timeLeft, startCountdown } = useCountdown();
  const [isCalling, setIsCalling] = useState(true);
  const [problem, setProblem] = useState<Problem>();

  function takeAnswer(answer: FetchOutcome) {
    setIsCalling(false);
    if (!isGoodAnswer(answer) || !('data' in answer)) {
      setProblem(getProblem(answer, 'something_went_wrong'));
      return;
    }
    const { codeTtl, allowDev } = answer.data as Partial<AuthCodeResponse>;
    // Without a `codeTtl` the countdown gets 0, so there is no wait before the next call.
    startCountdown(codeTtl ?? 0);
    onCalled();
    if (allowDev) dispatch(setAllowDev(true));
  }

  // Sees the latest `onCalled` without being a dependency: only another `phone` makes the effect
  // ask again, not every render.
  const takeFirstAnswer = useEffectEvent(takeAnswer);
  useEffect(() => void requestCall(phone).then(takeFirstAnswer), [phone]);

  function repeatCall() {
    APP_ANALYTIC_EVENTS.repeat_registration_code();
    Keyboard.dismiss();
    setIsCalling(true);
    setProblem(undefined);
    void requestCall(phone).then(takeAnswer);
  }

  return { isCalling, problem, timeLeft, repeatCall };
}
