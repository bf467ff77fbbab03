import { getUserProfile } from '@/api/client';
import { getActiveDrivings } from '@/api/driving';
import { isFetchRestricted } from '@/api/isFetchRestricted';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getClientPromotion } from '@/api/promotions';
import { addDays, cityToday, toDay } from '@/base/days';
import { RENT_REOPEN_START_ADD_DAYS } from '@/base/rents';
import { TARIFFS_IDS } from '@/base/tariffs';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import {
  setOrderPriorityRent,
  setOrderPriorityRentNoSession,
  setOrderPriorityRentStart,
  setOrderPriorityRentStartCalendarDate,
} from '../order/orderSlice';
import { setFreedomYearPromotion } from '../promotions/promotionsSlice';
import { selectUserTimezone, setUserProfileOrigin } from './profileSlice';

/**
 * Loads the profile, and with it whether and from when the customer may book the next car. When no profile
 * came, the stored one stays, and the result is an empty record, or just the status of a customer whom the
 * backend turns away.
 */
export const getUserProfileOrigin = createAppAsyncThunk(
  'profile/getUserProfileOrigin',
  async (_: void, { dispatch, getState }) => {
    const profileAnswer = await getUserProfile();
    const rents = await getActiveDrivings();
    const promotionAnswer = await getClientPromotion(TARIFFS_IDS.FREEDOM);

    const newProfile = isGoodAnswer(profileAnswer) ? profileAnswer : undefined;
    const profile = newProfile ?? getState().profile.origin;
    const promotion = isGoodAnswer(promotionAnswer) ? promotionAnswer : null;
    const hasOwnRent = Array.isArray(rents) && rents.some((rent) => rent.isAdditionalDriver !== true);

    const rentEnd = promotion?.currentSessionEnd ? toDay(promotion.currentSessionEnd) : null;
    const reopening = addDays(cityToday(selectUserTimezone(getState())), RENT_REOPEN_START_ADD_DAYS);

    dispatch(setOrderPriorityRentNoSession(!hasOwnRent));
    dispatch(setOrderPriorityRent(Boolean(promotion && !profile.preBookedVehicle?._id)));
    dispatch(setOrderPriorityRentStart(rentEnd));
    dispatch(setOrderPriorityRentStartCalendarDate(hasOwnRent ? rentEnd : reopening));
    dispatch(setFreedomYearPromotion(promotion));
    if (newProfile) dispatch(setUserProfileOrigin(newProfile));
    return newProfile ?? (isFetchRestricted(profileAnswer) ? { status: profileAnswer.userStatus } : {});
  },
);
