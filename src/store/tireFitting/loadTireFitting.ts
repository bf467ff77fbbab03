import { getTirefitAppointments } from '@/api/tireFitting';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { setTireAppointment, setTireWidget } from './tireFittingSlice';

let newestRequest: string;

/**
 * Asks whether tires can be changed during a rent, and for the appointment. Gives the appointment, `null` when there is
 * none, nothing when the question failed: what is known stays then.
 */
export const loadTireFitting = createAppAsyncThunk(
  'tireFitting/load',
  async (rentId: string, { dispatch, getState, requestId }) => {
    // A booking that was left under way asks about its rent, while the drive screen may show another by now.
    if (rentId === getState().tireFittingReducer.rentId) newestRequest = requestId;
    const { isEnabled = false, title, appointment } = await getTirefitAppointments(rentId);
    if (requestId !== newestRequest) return appointment;

    if (appointment !== undefined) {
      dispatch(setTireAppointment(appointment));
      dispatch(setTireWidget({ isEnabled, title: title || 'booking_for_tire_fitting' }));
    }
    return appointment;
  },
);
