import { useNavigation } from '@react-navigation/native';

import { DRIVING_MESSAGES, DRIVING_STATUSES } from '@/base/rents';
import { openRent } from '@/session/openRent';
import { useAnswer } from '@/shared/useAnswer';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { loadDriving } from './RentGoing/loadDriving';

/** The rent whose car is being taken over. "over": the support has ended it, as it does for whoever declines the car. */
export function useTakenRent() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  return useAnswer(async () => {
    const driving = await dispatch(loadDriving(vehicleID)).unwrap();
    if (driving?.message === DRIVING_MESSAGES.SESSION_NOT_FOUND) return 'over';
    // The start was answered too late, or came from another phone.
    if (driving?.status_session === DRIVING_STATUSES.STARTED && navigation.isFocused())
      dispatch(openRent(vehicleID, 'RentGoing'));
    return driving?.type_order ? driving : undefined; // a car without a rent still has a record
  }, [dispatch, navigation, vehicleID]);
}
