import { getActiveDrivings } from '@/api/driving';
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
import { selectFreedomYearPromotion, setFreedomYearPromotion } from '../promotions/promotionsSlice';
import { askForUserProfile, questions } from './askForUserProfile';
import { selectUserTimezone, setUserId, setUserProfileOrigin } from './profileSlice';

/**
 * Loads the profile, and with it whether and from when the customer may book the next car. Without a profile the
 * result is just the status of a customer whom the backend turns away, or no status either.
 */
export const getUserProfileOrigin = createAppAsyncThunk(
  'profile/getUserProfileOrigin',
  async (_: void, { dispatch, getState }) => {
    const question = ++questions.asked;
    const [{ profile, status }, rents, answer] = await Promise.all([
      askForUserProfile(),
      getActiveDrivings(),
      getClientPromotion(TARIFFS_IDS.FREEDOM),
    ]);
    if (question < questions.stored) return profile ?? { status };
    if (profile) questions.stored = question;
    const newProfile = question > questions.profile ? profile : undefined;

    // A question that failed says nothing: what is known stays.
    const known = getState();
    const hasAnswered = answer === null || isGoodAnswer(answer);
    const promotion = hasAnswered ? answer : selectFreedomYearPromotion(known);
    const { preBookedVehicle } = newProfile ?? known.profile.origin;
    const hasOwnRent = isGoodAnswer(rents)
      ? rents.some((rent) => rent.isAdditionalDriver !== true)
      : !known.order.noSession;

    const rentEnd = promotion?.currentSessionEnd ? toDay(promotion.currentSessionEnd) : null;
    const reopening = addDays(cityToday(selectUserTimezone(known)), RENT_REOPEN_START_ADD_DAYS);

    // All at once, so that a new profile never stands beside what the old one allowed.
    if (newProfile) {
      questions.profile = question;
      dispatch(setUserProfileOrigin(newProfile));
      dispatch(setUserId(newProfile.last_id));
    }
    dispatch(setOrderPriorityRentNoSession(!hasOwnRent));
    dispatch(setOrderPriorityRent(Boolean(promotion && !preBookedVehicle?._id)));
    dispatch(setOrderPriorityRentStart(rentEnd));
    dispatch(setOrderPriorityRentStartCalendarDate(hasOwnRent ? rentEnd : reopening));
    dispatch(setFreedomYearPromotion(promotion));
    return profile ?? { status };
  },
);
