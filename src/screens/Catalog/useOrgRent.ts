import { getActiveDrivings } from '@/api/driving';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { getRentPage, openRent } from '@/session/openRent';
import { useAnswer } from '@/shared/useAnswer';
import { useAppDispatch } from '@/store/useAppDispatch';

/** Back to the rent that the company has already; absent when there is none. */
export function useOrgRent() {
  const dispatch = useAppDispatch();
  const { answer: rents = [] } = useAnswer(getActiveDrivings, []);
  const rent = rents.find(({ type_order }) => isTariffFreedomBusiness(type_order));
  if (!rent) return undefined;
  const page = getRentPage(rent.status_session[0]);
  if (!page) return navigationResetToSwitchDrivingList; // as while the car is on its way
  return () => dispatch(openRent(rent.vehicle_id, page, rents.length > 1));
}
