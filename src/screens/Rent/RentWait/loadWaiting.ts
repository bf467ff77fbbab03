import { getDriving, getWaiting } from '@/api/driving';
import type { WaitingInfo } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { checkTime } from '@/base/phoneTime';
import type { DrivingStatus } from '@/base/rents';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setRentIsWait } from '@/store/profile/profileSlice';

import { isBookingGone } from './isBookingGone';

export type Waiting = WaitingInfo & {
  session: NonNullable<WaitingInfo['session']>;
  /** What becomes of the car now: `session` may be the next part of a rent that is running. */
  currentStatus?: DrivingStatus;
  /** The phone's clock goes wrong: nobody can tell when the rent starts. */
  isTimeProblem: boolean;
};

/** Asks for the booked rent. "over": the customer has none for this car. */
export const loadWaiting = createAppAsyncThunk(
  'rentWait/loadWaiting',
  async (vehicleID: VehicleId, { dispatch, getState }): Promise<Waiting | 'over' | undefined> => {
    const [waiting, driving] = await Promise.all([getWaiting(vehicleID), getDriving(vehicleID)]);
    // The customer has turned to another car meanwhile, which may be on the road.
    if (getState().profile.vehicleID !== vehicleID) return undefined;
    if (!isGoodAnswer(waiting) || !waiting.session)
      return (await isBookingGone(vehicleID)) ? 'over' : undefined;

    dispatch(setRentIsWait());
    const { now, status_session: currentStatus } = isGoodAnswer(driving) ? driving : {};
    // Without the server's word nothing speaks against the phone.
    const isTimeProblem = now !== undefined && checkTime(now);
    return { ...waiting, session: waiting.session, currentStatus, isTimeProblem };
  },
);
