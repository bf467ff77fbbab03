/*
 * Sends a new e-mail to the service, puts it into the store on a good answer, and returns the
 * answer either way.
 */
import { changeEmail } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { customerActions } from '@packages/customer-profile';

import type { AppDispatch } from '../RootState';
import { loadUserProfile } from './loadUserProfile';

/** The new e-mail counts once the service has taken it. */
export const changeProfileEmail = (email: string) => async (dispatch: AppDispatch) => {
  const answer = await changeEmail(email);
  if (isGoodAnswer(answer)) {
    dispatch(customerActions.setEmail(email));
    // Not awaited, so the caller's answer does not wait for the reload.
    void dispatch(loadUserProfile());
  }
  return answer;
};
