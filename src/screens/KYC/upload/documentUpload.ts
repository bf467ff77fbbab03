import { changeEmail, getUserProfile } from '@/api/client';
import type { UserProfile } from '@/api/client';
import { handleKycDoc } from '@/api/handleKycDoc';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { setCardValidationNeeded } from '@/store/appState/appStateSlice';
import { clearVerificationPhotos } from '@/store/profile/profileSlice';
import type { AppDispatch, RootState } from '@/store/RootState';
import { store } from '@/store/store';
import { withoutWaiting } from '@packages/request';
import { createValue } from '@platform/createValue';
import { network } from '@platform/network';
import { onNetworkLoss } from '@platform/onNetworkLoss';

import { getUploadProblem } from './getUploadProblem';
import type { UploadProblem } from './getUploadProblem';
import { replacePhotoSteps } from './replacePhotoSteps';

const running = createValue<Promise<UploadProblem | undefined> | undefined>(undefined);

/** The one upload of the photos in the store. It goes on when its screen is left. */
export const documentUpload = {
  getRunning: running.get,
  subscribe: running.subscribe,
  /** Ends with what went wrong, or with nothing. */
  start(email?: string) {
    if (!running.get()) running.set(store.dispatch(send(email)).finally(() => running.set(undefined)));
    return running.get();
  },
};

const send = (email?: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (!(await network.isConnected())) return 'check_connection';
  const { userVerificationPhotos, origin, userId } = getState().profile;
  // The stored profile may be older than photos that were sent before.
  const before = withoutWaiting(getUserProfile);
  const cancellation = new AbortController();
  const stopWatching = onNetworkLoss(() => cancellation.abort()); // what is given up must not arrive later
  const answer = await handleKycDoc(userVerificationPhotos, cancellation)
    .catch((failure: unknown) => failure)
    .finally(stopWatching);
  if (getState().profile.userId !== userId) return undefined; // another customer may be there by now
  const problem = getUploadProblem(answer);
  const isLost = problem && problem !== 'photos_not_accepted';
  if (problem && !(isLost && (await haveArrived(before)))) return problem;
  if (getState().profile.userId !== userId) return undefined;

  dispatch(clearVerificationPhotos());
  if (email && email !== origin.email) {
    await changeEmail(email); // a failure keeps nobody here: the profile takes the e-mail later, too
    dispatch(setCardValidationNeeded(email));
  }
  replacePhotoSteps(email ?? origin.email);
  return undefined;
};

/** The answer may be lost of photos that have arrived: the profile has others then than before. */
async function haveArrived(before: ReturnType<typeof getUserProfile>) {
  const profile = await withoutWaiting(getUserProfile);
  if (!isGoodAnswer(profile)) return false;
  const oldProfile = await before;
  return isGoodAnswer(oldProfile) && listPhotos(profile) !== listPhotos(oldProfile);
}

const listPhotos = ({ passport }: Partial<UserProfile>) => String(passport?.photo ?? '');
