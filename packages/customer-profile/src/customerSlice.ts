/*
 * Holds the customer's record in a Redux slice, with a setter for each field and one action that
 * resets them all. The setters come from one generic factory, which ties the type of a payload to
 * its field. A payload is stored as it comes, without merging or checks, so an undefined one also
 * replaces an earlier value.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

/** The customer as the user service knows them. */
export type CustomerProfileRecord = {
  id: string;
  scoringStatus: string | null;
  phoneNumber: string;
  email: string | null;
  patronymic: string | null;
  fullName: string;
  firstName: string;
  lastName: string;
  avatar: string | null;
  /** New addresses that await the customer's confirmation. */
  emailOnVerify: string | null;
  phoneOnVerify: string | null;
  /** The account is being removed at the customer's request. */
  isAccountRemoving: boolean;
};

/** `null` before the first record has come, absent when the record lacks the field. */
export type CustomerState = { [Field in keyof CustomerProfileRecord]?: CustomerProfileRecord[Field] | null };

export const customerProfileInitialState: CustomerState = {
  id: null,
  scoringStatus: null,
  phoneNumber: null,
  email: null,
  patronymic: null,
  fullName: null,
  firstName: null,
  lastName: null,
  avatar: null,
  emailOnVerify: null,
  phoneOnVerify: null,
  isAccountRemoving: null,
};

/**
 * Called once per field while the slice is built; the inner function is the reducer. Passing the
 * field as a literal lets `setEmail` accept a string and `setIsAccountRemoving` a boolean.
 */
const storeIn =
  <Field extends keyof CustomerState>(field: Field) =>
  (state: CustomerState, { payload }: PayloadAction<CustomerState[Field]>) => {
    // Redux Toolkit hands reducers an Immer draft, so this assignment produces a new state and
    // leaves the former one untouched.
    state[field] = payload;
  };

const slice = createSlice({
  name: 'customer',
  initialState: customerProfileInitialState,
  reducers: {
    setId: storeIn('id'),
    setScoringStatus: storeIn('scoringStatus'),
    setPhoneNumber: storeIn('phoneNumber'),
    setEmail: storeIn('email'),
    setPatronymic: storeIn('patronymic'),
    setFullName: storeIn('fullName'),
    setFirstName: storeIn('firstName'),
    setLastName: storeIn('lastName'),
    setAvatar: storeIn('avatar'),
    setEmailOnVerify: storeIn('emailOnVerify'),
    setPhoneOnVerify: storeIn('phoneOnVerify'),
    setIsAccountRemoving: storeIn('isAccountRemoving'),
    // Returning an object replaces the whole state, so fields that a partial record left undefined
    // are null again.
    clearCustomerProfile: () => customerProfileInitialState,
  },
});
export const customerProfileReducer = slice.reducer;
export const customerActions = slice.actions;
export const { clearCustomerProfile } = slice.actions;
