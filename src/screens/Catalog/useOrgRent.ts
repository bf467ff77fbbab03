import { getActiveDrivings } from '@/api/driving';
import type { DrivingStatus } from '@/base/rents';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';
import { useAnswer } from '@/shared/useAnswer';
import { setVehicleID } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';

/** Back to the rent that the company has already; absent when there is none. */
export function useOrgRent() {
  const dispatch = useAppDispatch();
  const { answer: rents } = useAnswer(getActiveDrivings, []);
  const rent = rents?.find(({ type_order }) => isTariffFreedomBusiness(type_order));
  if (!rent) return undefined;

  return () => {
    const page = pageOf[rent.status_session[0]];
    dispatch(setVehicleID(rent.vehicle_id));
    if (page) NavigationService.resetRoot(page);
  };
}

const pageOf: Partial<Record<DrivingStatus, 'RentStart' | 'RentDamages' | 'RentGoing'>> = {
  CREATED: 'RentStart',
  WAIT_START: 'RentStart',
  CHECKING: 'RentDamages',
  STARTED: 'RentGoing',
};
