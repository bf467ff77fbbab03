import { useEffect, useState } from 'react';

import { selectIsAuthorized } from '@/store/auth/authSlice';
import { getUserIsWinNewYearGame } from '@/store/profile/getUserIsWinNewYearGame';
import { loadUserProfile } from '@/store/profile/loadUserProfile';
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
  await dispatch(loadUserProfile());
  void dispatch(getUserIsWinNewYearGame());
}
