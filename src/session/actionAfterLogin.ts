import type { UserProfile } from '@/api/client';
import { getRootAppState } from '@/store/getRootAppState';
import { getPromotions } from '@/store/profile/getPromotions';
import { getUserProfileOrigin } from '@/store/profile/getUserProfileOrigin';
import { store } from '@/store/store';
import { loadCustomer } from '@packages/customer-profile';

import { retrieveAndSendFcmToken } from './retrieveAndSendFcmToken';
import { withinTime } from './withinTime';

/** Loads what the application has to know of a customer who has just signed in. Gives an empty record without an answer. */
export const actionAfterLogin = () =>
  store.dispatch(async (dispatch) => {
    const loading = await withinTime(dispatch(getUserProfileOrigin()));
    const { token } = getRootAppState().auth;
    if (token) void retrieveAndSendFcmToken(token, 'actionAfterLogin');
    void dispatch(getPromotions());
    void dispatch(loadCustomer); // the screens that are open have asked for the guest's
    return (loading?.payload ?? {}) as Partial<UserProfile>;
  });
