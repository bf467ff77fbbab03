/*
 * Loads the customer's own rents, hands them to the store through takeCarInHand and returns them.
 * Signing in or out loads them again, which is how rents reach a screen that a guest has opened.
 */
import { useEffect } from 'react';

import { getActiveDrivings } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import { takeCarInHand } from '@/shared/rents/takeCarInHand';
import { useAnswer } from '@/shared/useAnswer';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/**
 * One shared array, because the effect below depends on rents: a new [] at each render would
 * dispatch each time.
 */
const NONE: ActiveDriving[] = [];

/** The customer's rents, without those in which they only help to drive. Guests have some once they have signed in. */
export function useOwnRents(): ActiveDriving[] {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const { answer: rents = NONE } = useAnswer(() => loadRents(isAuthorized), [isAuthorized]);
  useEffect(() => {
    dispatch(takeCarInHand(rents));
  }, [dispatch, rents]);
  return rents;
}

async function loadRents(isAuthorized: boolean) {
  if (!isAuthorized) return NONE;
  const rents = await getActiveDrivings();
  // A failed answer is passed on unchanged for useAnswer to deal with.
  return isGoodAnswer(rents) ? getOwnRents(rents) : rents;
}
