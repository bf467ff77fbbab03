import type { AppDispatch } from '../RootState';
import { watchSignOut } from '../watchSignOut';
import { askForUserProfile, questions } from './askForUserProfile';
import type { LoadedProfile } from './askForUserProfile';
import { setUserId, setUserProfileOrigin } from './profileSlice';

/**
 * Loads the profile into the store, where the last one stays until a new one comes. What comes after a sign-out
 * counts as nothing. Screens that lead to a booking want `getUserProfileOrigin`, which also asks whether and from
 * when the customer may book.
 */
export const loadUserProfile =
  () =>
  async (dispatch: AppDispatch): Promise<LoadedProfile> => {
    const question = ++questions.asked;
    const hasSignedOut = watchSignOut();
    const loaded = await askForUserProfile();
    if (hasSignedOut()) return {};
    const { profile } = loaded;
    if (profile && question > questions.profile) {
      questions.profile = question;
      dispatch(setUserProfileOrigin(profile));
      dispatch(setUserId(profile.last_id));
    }
    return loaded;
  };
