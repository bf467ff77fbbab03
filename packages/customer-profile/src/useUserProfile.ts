/*
 * Reads the shorter profile from the store, either as it stands or with a fresh load on mount.
 * Loaded values reach components only through the store, so both hooks show the same data. The
 * slice must be mounted as `userProfileReducer`.
 */
import type { Dispatch, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getUserProfile } from './loaders';
import { userActions } from './userSlice';
import type { UserSliceState } from './userSlice';

/**
 * Sends no request, so it suits elements that appear beside one that already loads the profile.
 */
export function useUserProfileData() {
  const { firstName, secondName, middleName, phoneNumber, email } = useSelector(
    (state: { userProfileReducer: UserSliceState }) => state.userProfileReducer,
  );
  return { firstName, secondName, middleName, phoneNumber, email };
}

/** The same, loaded anew whenever an element that uses it appears. */
export function useUserProfile() {
  const dispatch = useDispatch<ThunkDispatch<unknown, undefined, UnknownAction>>();
  const profile = useUserProfileData();

  useEffect(() => void dispatch(loadUserProfile), [dispatch]);

  return { ...profile, setUserProfileDataInStore: () => dispatch(loadUserProfile) };
}

async function loadUserProfile(dispatch: Dispatch) {
  const user = await getUserProfile();
  // Without a usable profile nothing is dispatched, and the stored one stays in view.
  if (!user) return;
  dispatch(userActions.setFirstName(user.firstName));
  dispatch(userActions.setSecondName(user.secondName));
  dispatch(userActions.setMiddleName(user.middleName));
  dispatch(userActions.setPhoneNumber(user.phoneNumber));
  dispatch(userActions.setEmail(user.email));
}
