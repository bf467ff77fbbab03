import type { PreBookedVehicle } from '@/api/client';
import { cityClock } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { printPlate } from '@/shared/texts/printPlate';

export const getModelName = ({ model, preBooked }: PreBookedVehicle) => preBooked?.model || model;

/** Dorna У 070 ЕУ 799 */
export const printCar = (vehicle: PreBookedVehicle) =>
  [getModelName(vehicle), vehicle.license && printPlate(vehicle.license)].filter(Boolean).join(' ');

/**
 * When the next rent starts, by the clocks of its dealership, or by the customer's where the service doesn't name them.
 * Nothing while that is not known.
 */
export const getDealerStart = (
  { preBooked }: PreBookedVehicle,
  customerTimezone: number,
): ClockTime | undefined =>
  preBooked?.date_start
    ? cityClock(preBooked.dealerTimezone ?? customerTimezone, new Date(preBooked.date_start * 1000))
    : undefined;
