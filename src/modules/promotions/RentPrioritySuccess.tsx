import type { PreBookedVehicle } from '@/api/client';

/** The next car is booked and paid. Draws nothing yet. */
export const RentPrioritySuccess = (_props: { vehicle: PreBookedVehicle }) => null;
