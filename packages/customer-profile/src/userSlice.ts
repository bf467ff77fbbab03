/*
 * Stores the shorter user profile in a Redux slice whose setters write one field each and whose
 * clear action restores the nulls. Every field shares one loose value type, so the compiler does
 * not tell a name from a status number.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

type UserField =
  | 'firstName'
  | 'secondName'
  | 'middleName'
  | 'gender'
  | 'phoneNumber'
  | 'email'
  | 'preferredEmail'
  | 'userStatus';

/** The older, shorter profile, for applications that mount it under `userProfileReducer`. */
export type UserSliceState = { [Field in UserField]?: string | number | null };

export const userProfileInitialState: UserSliceState = {
  firstName: null,
  secondName: null,
  middleName: null,
  gender: null,
  phoneNumber: null,
  email: null,
  preferredEmail: null,
  userStatus: null,
};

/**
 * Binds a reducer to one field name, which the union above checks at compile time.
 */
const storeIn =
  (field: UserField) =>
  (state: UserSliceState, { payload }: PayloadAction<string | number | null | undefined>) => {
    state[field] = payload;
  };

const slice = createSlice({
  name: 'user',
  initialState: userProfileInitialState,
  reducers: {
    setFirstName: storeIn('firstName'),
    setSecondName: storeIn('secondName'),
    setMiddleName: storeIn('middleName'),
    setGender: storeIn('gender'),
    setPhoneNumber: storeIn('phoneNumber'),
    setEmail: storeIn('email'),
    setPrefferedEmail: storeIn('preferredEmail'),
    setUserStatus: storeIn('userStatus'),
    // Discards the current object entirely, including fields that were set to undefined.
    clearUserProfile: () => userProfileInitialState,
  },
});
export const userProfileReducer = slice.reducer;
export const userActions = slice.actions;
/**
 * An action creator, not a reducer: its result has to be dispatched to have an effect.
 */
export const clearUserProfileReducer = slice.actions.clearUserProfile;
