import { getDriving, getWaiting } from '@/api/driving';
import type { WaitingInfo } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { checkTime } from '@/base/phoneTime';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setRentIsWait } from '@/store/profile/profileSlice';

export type Waiting = WaitingInfo & {
  session: NonNullable<WaitingInfo['session']>;
  /** The phone's clock goes wrong: nobody can tell when the rent starts. */
  isTimeProblem: boolean;
};

/** Asks for the booked rent. */
export const loadWaiting = createAppAsyncThunk(
  'rentWait/loadWaiting',
  async (vehicleID: VehicleId, { dispatch, getState }): Promise<Waiting | undefined> => {
    const [waiting, driving] = await Promise.all([getWaiting(vehicleID), getDriving(vehicleID)]);
    if (!isGoodAnswer(waiting) || !waiting.session) return undefined;
    // The customer has turned to another car meanwhile, which may be on the road.
    if (getState().profile.vehicleID !== vehicleID) return undefined;

    dispatch(setRentIsWait());
    const now = isGoodAnswer(driving) ? driving.now : undefined;
    // Without the server's word nothing speaks against the phone.
    return { ...waiting, session: waiting.session, isTimeProblem: now !== undefined && checkTime(now) };
  },
);
