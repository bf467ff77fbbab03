import { getActiveDrivings } from '@/api/driving';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { createOrgSession } from '@/api/orders';
import type { OrgSessionRequest } from '@/api/orders';
import type { VehicleId } from '@/api/VehicleId';
import { DRIVING_STATUSES } from '@/base/rents';
import { TARIFFS_IDS } from '@/base/tariffs';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setVehicleID } from '@/store/profile/profileSlice';
import { setRentPhase } from '@/store/profile/setRentPhase';

/** The message by which the service refuses a second rent. */
export const SESSION_EXISTS = 'session_already_exists';

type OrgBooking = { offeredVehicle: VehicleId; request: OrgSessionRequest };

/** Books a company's rent. */
export const bookOrgRent = createAppAsyncThunk(
  'order/bookOrgRent',
  async ({ offeredVehicle, request }: OrgBooking, { dispatch }) => {
    const answer = await createOrgSession(request);
    // The answer names no car. Without any answer, the rent may exist all the same. The next press is refused then: the
    // company itself has the offered car. A rent that has begun is an older one.
    const rents = await getActiveDrivings();
    const rent = isGoodAnswer(rents)
      ? rents.find(
          ({ type_order, status_session }) =>
            type_order === TARIFFS_IDS.LEGAL_ENTITY && status_session[0] === DRIVING_STATUSES.CREATED,
        )
      : undefined;
    const isBooked = getRefusal(answer) ? rent?.vehicle_id === offeredVehicle : rent;
    if (!isBooked && !isGoodAnswer(answer)) return answer;
    dispatch(setVehicleID(rent?.vehicle_id ?? offeredVehicle));
    dispatch(setRentPhase('waiting'));
    return true;
  },
);
