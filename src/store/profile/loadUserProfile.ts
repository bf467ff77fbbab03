import type { AppDispatch, RootState } from '../RootState';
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
  async (dispatch: AppDispatch, getState: () => RootState): Promise<LoadedProfile> => {
    const question = ++questions.asked;
    const loaded = await askForUserProfile();
    const { profile } = loaded;
    if (!profile || question < questions.profile) return loaded;
    questions.profile = question;

    dispatch(setUserProfileOrigin(profile));
    dispatch(setUserId(profile.last_id));
    const isStored = getState().profile.origin === profile; // the store takes nothing from before a sign-out
    return isStored ? loaded : {};
  };
