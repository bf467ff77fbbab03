import { getDriving } from '@/api/driving';
import type { SessionVehicle } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { findCity } from '@/store/appState/findCity';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setSessionID, setVehicleID } from '@/store/profile/profileSlice';
import { setNewUserCityAndUserTimezone } from '@/store/profile/setNewUserCityAndUserTimezone';
import { clearVehicle, setVehicle } from '@/store/zentrik/zentrikSlice';
import type { ZentrikVehicle } from '@/store/zentrik/zentrikSlice';
import { FETCH_API_PROJECT_ID } from '@packages/request';

/** Asks for the rent of a car, and sets right what the application takes for its car, its id and its city. */
export const loadDriving = createAppAsyncThunk(
  'rentGoing/loadDriving',
  async (vehicleID: VehicleId, { dispatch, getState }) => {
    const driving = await getDriving(vehicleID);
    const { profile } = getState();
    // The customer has turned to another car meanwhile, for which another question is on its way.
    if (!isGoodAnswer(driving) || profile.vehicleID !== vehicleID) return undefined;

    const { _id, vehicle, dealer, type_order: typeOrder } = driving;
    if (vehicle?.last_id) {
      if (vehicle.last_id !== profile.vehicleID) dispatch(setVehicleID(vehicle.last_id));
      if (_id && _id !== profile.sessionID) dispatch(setSessionID(_id));
    }
    // The digital key commands the car of the rent on the screen, and no other.
    dispatch(vehicle && typeOrder ? setVehicle(toZentrikVehicle(vehicle)) : clearVehicle());

    // The regions may still be on their way. A city that the customer has already need not be sent again.
    const city = typeOrder && dealer?.city;
    const timeZone = city && findCity(getState(), city)?.timeZone;
    const isKnown = city === profile.userCity && timeZone === profile.userTimezone;
    if (city && typeof timeZone === 'number' && !isKnown)
      void dispatch(setNewUserCityAndUserTimezone({ city, timeZone }));
    return driving;
  },
);

const toZentrikVehicle = (vehicle: SessionVehicle): ZentrikVehicle => ({
  id: vehicle.last_id,
  manufacturer: 'Velmora',
  model: vehicle.model,
  vin: vehicle.vin ?? '',
  license: vehicle.license,
  sim_id: vehicle.sim_id ?? '',
  projectID: FETCH_API_PROJECT_ID.VELMORA_CARVESTA,
  projectId: FETCH_API_PROJECT_ID.VELMORA_CARVESTA,
  addDriversAllow: true,
});
