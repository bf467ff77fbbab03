/*
 * Gives components the stored customer at once and refreshes it in the background through a thunk.
 * The thunk waits for the loader, then writes the record field by field, and the selector brings
 * the new values to the component. The store must mount the slice as `customerProfileReducer` and
 * accept functions as actions.
 */
import type { Dispatch, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { customerActions } from './customerSlice';
import type { CustomerState } from './customerSlice';
import { getCustomer } from './loaders';

/** The customer's record, loaded anew whenever an element that uses it appears. */
export function useCustomer() {
  const dispatch = useDispatch<ThunkDispatch<unknown, undefined, UnknownAction>>();
  const customer = useSelector(
    (state: { customerProfileReducer: CustomerState }) => state.customerProfileReducer,
  );

  // `void` drops the promise, since React takes an effect's return value for a cleanup function.
  useEffect(() => void dispatch(loadCustomer), [dispatch]);

  return { ...customer, setUserProfileDataInStore: () => dispatch(loadCustomer) };
}

/** An asynchronous action: the application's store drops what such a one brings after a sign-out. */
export async function loadCustomer(dispatch: Dispatch) {
  const record = await getCustomer();
  // A failed load stops here, so the last known customer remains in the store.
  if (!record) return;
  // The record may be partial. A field it lacks is dispatched as undefined and clears the old
  // value, so no mix of two records remains.
  dispatch(customerActions.setId(record.id));
  dispatch(customerActions.setScoringStatus(record.scoringStatus));
  dispatch(customerActions.setPhoneNumber(record.phoneNumber));
  dispatch(customerActions.setEmail(record.email));
  dispatch(customerActions.setPatronymic(record.patronymic));
  dispatch(customerActions.setFullName(record.fullName));
  dispatch(customerActions.setFirstName(record.firstName));
  dispatch(customerActions.setLastName(record.lastName));
  dispatch(customerActions.setAvatar(record.avatar));
  dispatch(customerActions.setEmailOnVerify(record.emailOnVerify));
  dispatch(customerActions.setPhoneOnVerify(record.phoneOnVerify));
  dispatch(customerActions.setIsAccountRemoving(record.isAccountRemoving));
}
