/*
 * Polls the customer's profile and swaps the waiting page for the one that fits the outcome. A
 * round loads the profile, has getNextStep turn the status into a page, and then either calls goOn
 * or sets the timer again. The effect events read the latest state and params without restarting
 * the effect.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getClientRescoringStatus } from '@/api/banners';
import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { loadUserProfile } from '@/store/profile/loadUserProfile';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { replacePages } from '../replacePages';
import { getRepeatedVerificationStep, getVerificationStep } from './getVerificationStep';

/**
 * In milliseconds, counted from the end of one round to the start of the next, so a slow answer
 * doesn't make rounds overlap.
 */
const INTERVAL = 5000;
const { REGISTRATION_COMPLETED, REGISTRATION_RETAKE_PHOTO } = CARVESTA_USER_STATUSES;

/** Asks for the outcome of the check until there is one, and leads on to it. */
export function useVerification({ route }: ScreenProps<'KYCWait'>) {
  const dispatch = useAppDispatch();
  const isRegistered = useAppSelector(({ profile }) => profile.origin.status === REGISTRATION_COMPLETED);
  // Documents may be checked again without a change of the customer's status: then it is no outcome.
  const [keepsStatus, setKeepsStatus] = useState(isRegistered);

  const getNextStep = useEffectEvent(async (status?: number) => {
    // Once another status has been seen, a return to REGISTRATION_COMPLETED counts as the outcome.
    // A missing status proves no change.
    if (status !== undefined && status !== REGISTRATION_COMPLETED) setKeepsStatus(false);
    if (!keepsStatus || status !== REGISTRATION_COMPLETED) return getVerificationStep(status);
    const answer = await getClientRescoringStatus();
    return isGoodAnswer(answer) ? getRepeatedVerificationStep(answer.scoringStatus) : undefined;
  });

  const goOn = useEffectEvent((step: NonNullable<ReturnType<typeof getVerificationStep>>) => {
    const { makeResetRouteItem } = NavigationService;
    const nextStep =
      step === 'KYCFail'
        ? makeResetRouteItem(step)
        : makeResetRouteItem(step, { onSuccess: route.params?.onSuccess });
    // The page is found by its key and not by being on top, so one opened over it stays.
    replacePages(({ key }) => key === route.key, nextStep);
  });

  useEffect(() => {
    APP_ANALYTIC_EVENTS.scoring_in_process();
    let hasLeft = false;
    let timer: ReturnType<typeof setTimeout>;

    async function ask() {
      const { status } = await dispatch(loadUserProfile());
      const step = await getNextStep(status);
      // clearTimeout can't stop a round already under way, so its late answer is dropped here.
      if (hasLeft) return;
      if (!step) return wait();
      if (status === REGISTRATION_RETAKE_PHOTO) APP_ANALYTIC_EVENTS.docs_reupload_requested();
      goOn(step);
    }
    const wait = () => void (timer = setTimeout(ask, INTERVAL));
    wait();
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  }, [dispatch]);
}
