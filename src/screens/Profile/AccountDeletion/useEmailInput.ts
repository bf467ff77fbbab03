/*
 * Keeps the e-mail for the deletion in the store and only the error flag in local state. The
 * profile's e-mail is written there on mount and again whenever it changes, which replaces
 * anything typed before. Typing trims the text and clears the error; onEndEditing tests the stored
 * value, sets the flag and returns the verdict.
 */
import { useEffect, useState } from 'react';

import { EMAIL_REGEXP } from '@/base/EMAIL_REGEXP';
import { setEmailForUserDeletion } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** Where the notice of the deletion goes: at first the customer's own e-mail. */
export function useEmailInput() {
  const dispatch = useAppDispatch();
  const profileEmail = useAppSelector(({ profile }) => profile.origin.email ?? '');
  const email = useAppSelector(({ profile }) => profile.emailForUserDeletion);
  const [isInputEmailError, setIsInputEmailError] = useState(false);

  useEffect(() => {
    dispatch(setEmailForUserDeletion(profileEmail));
  }, [dispatch, profileEmail]);

  function onEmailChanges(text: string) {
    dispatch(setEmailForUserDeletion(text.trim()));
    setIsInputEmailError(false);
  }

  /** Whether the e-mail can be used. */
  function onEndEditing() {
    const isValid = EMAIL_REGEXP.test(email);
    setIsInputEmailError(!isValid);
    return isValid;
  }

  return { email, isInputEmailError, onEmailChanges, onEndEditing };
}
