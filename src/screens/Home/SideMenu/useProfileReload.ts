import { useEffect, useState } from 'react';

import { getUserProfile } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { getUserIsWinNewYearGame } from '@/store/profile/getUserIsWinNewYearGame';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';
import type { AppDispatch } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** Loads the profile of whoever is signed in, now and after each sign-in. Tells whether that is under way. */
export function useProfileReload() {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    if (isAuthorized) void dispatch(reloadProfile).then(() => setIsLoading(false));
  }, [dispatch, isAuthorized]);

  return isLoading;
}

async function reloadProfile(dispatch: AppDispatch) {
  const profile = await getUserProfile();
  if (isGoodAnswer(profile)) dispatch(setUserProfileOrigin(profile));
  void dispatch(getUserIsWinNewYearGame());
}
