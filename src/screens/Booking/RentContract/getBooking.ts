import type { LeaseContractFields } from '@/api/documents';
import { toDay, toUnixSeconds } from '@/base/days';
import { isTariffFreedomVavova, isTariffVozodered, SESSION_TYPES } from '@/base/tariffs';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';

export type Booking = NonNullable<ReturnType<typeof getBooking>>;

/**
 * What has been put together, as the contract and as the order want it. Nothing before the options have told which car
 * it would be.
 */
export function getBooking(state: RootState) {
  const { order, profile } = state;
  const { typeOrder, selectedFrom, options, delivery, selectedBenefit } = order;
  const vehicleID = order.priorityRentVehicleID ?? profile.vehicleID;
  if (!typeOrder || !selectedFrom || !options || !vehicleID) return undefined;

  const yearPromotion = selectFreedomYearPromotion(state);
  // The next car may wait in another city than that of the present rent.
  const nextCar = order.priorityRentVehicleID ? profile.origin.preBookedVehicle?.preBooked : undefined;
  const start = toUnixSeconds(toDay(selectedFrom), nextCar?.dealerTimezone ?? selectUserTimezone(state));
  const isVavova = isTariffFreedomVavova(typeOrder);
  const contract: LeaseContractFields = {
    vehicle_id: vehicleID,
    start_date: toDay(selectedFrom),
    yearGift: Boolean(yearPromotion || profile.origin.yearGift),
    yearBenefit: selectedBenefit?.name,
    type_order: typeOrder,
    ...(isVavova
      ? { type: SESSION_TYPES.VAVOVA_1_3_MONTH, addSummer: 'TRUE' }
      : { type: order.plan?.priceType }),
  };
  return {
    vehicleID,
    typeOrder,
    contract,
    request: {
      // The service wants a text where there is a year promotion.
      start: yearPromotion ? String(start) : start,
      type: getType(),
      model: order.model?.model_id,
      engine: order.engine?.engine_id,
      color: order.color?.color,
      park: order.dealership?.enum,
      options,
      delivery,
      yearBenefit: selectedBenefit?.name,
    },
  };

  function getType() {
    if (isTariffVozodered(typeOrder)) return SESSION_TYPES.HALF_YEAR;
    return isVavova ? SESSION_TYPES.VAVOVA_1_3_MONTH : (order.plan?.priceType ?? SESSION_TYPES.LIGHT);
  }
}
