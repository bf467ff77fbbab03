import { useEffect, useEffectEvent } from 'react';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import type { ScreenProps } from '@/base/ScreenProps';
import type { LoadedProfile } from '@/store/profile/askForUserProfile';
import { loadUserProfile } from '@/store/profile/loadUserProfile';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { getVerificationStep } from './getVerificationStep';

const INTERVAL = 5000;

/** Asks for the outcome of the check until there is one, and leads on to it. */
export function useVerification({ navigation, route }: ScreenProps<'KYCWait'>) {
  const dispatch = useAppDispatch();

  /** True when there is nothing more to wait for. */
  const routeNext = useEffectEvent(({ profile, status }: LoadedProfile) => {
    if (!profile && status === CARVESTA_USER_STATUSES.BLOCKED) return true; // the request layer has said so
    const step = getVerificationStep(status);
    if (!step) return false;

    if (status === CARVESTA_USER_STATUSES.REGISTRATION_RETAKE_PHOTO)
      APP_ANALYTIC_EVENTS.docs_reupload_requested();
    if (step === 'KYCSuccess') navigation.replace(step, { onSuccess: route.params?.onSuccess });
    else navigation.replace(step);
    return true;
  });

  useEffect(() => {
    APP_ANALYTIC_EVENTS.scoring_in_process();
    let hasLeft = false;
    let timer: ReturnType<typeof setTimeout>;

    async function ask() {
      const loaded = await dispatch(loadUserProfile());
      if (!hasLeft && !routeNext(loaded)) wait();
    }
    const wait = () => void (timer = setTimeout(ask, INTERVAL));
    wait();
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  }, [dispatch]);
}
