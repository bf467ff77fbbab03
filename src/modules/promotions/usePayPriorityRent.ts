import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';

import type { ClientBanner } from '@/api/banners';
import type { PreBookedVehicle } from '@/api/client';
import { TARIFFS_IDS } from '@/base/tariffs';
import {
  clearOrderPrice,
  setOrderColor,
  setOrderDealership,
  setOrderDelivery,
  setOrderEngine,
  setOrderModel,
  setOrderPlan,
  setOrderSelectedFrom,
  setOrderSelectedTill,
  setOrderTypeOrder,
  setPriorityRentVehicleId,
} from '@/store/order/orderSlice';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { claimBenefit } from '@/store/promotions/claimBenefit';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';

import { getDealerStart, getModelName } from './nextCar';

/** Makes an order of the pre-booked car, and leads to its options or first to the choice of a bonus. */
export function usePayPriorityRent(vehicle: PreBookedVehicle, yearPromotion?: ClientBanner | null) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  return function pay() {
    const { vehicleId, preBooked } = vehicle;
    if (!preBooked) return;
    const name = getModelName(vehicle);
    const start = getDealerStart(vehicle, selectUserTimezone(store.getState()));
    dispatch(setPriorityRentVehicleId(vehicleId));
    dispatch(setOrderModel({ model_id: name, model: name }));
    dispatch(setOrderEngine({ engine_id: preBooked.engine }));
    dispatch(setOrderColor({ color: preBooked.color }));
    dispatch(setOrderPlan({ priceType: preBooked.price_type }));
    dispatch(setOrderDealership({ enum: preBooked.transport_park }));
    dispatch(setOrderDelivery(undefined));
    dispatch(setOrderSelectedFrom(start));
    dispatch(setOrderSelectedTill(start));
    dispatch(setOrderTypeOrder(TARIFFS_IDS.FREEDOM));
    dispatch(clearOrderPrice()); // that of another car, whose order was given up

    if (!store.getState().order.selectedBenefit) dispatch(claimBenefit()); // the only one needs no choice
    const state = store.getState();
    const hasChoice = !yearPromotion?.both && (yearPromotion?.benefits?.length ?? 0) > 1;
    // The choice shows the promotion itself. One that has not come must not keep anybody from paying.
    if (hasChoice && !state.order.selectedBenefit && selectFreedomYearPromotion(state))
      navigation.navigate('YearPromotionBenefitSelection', { hasPreOrder: true });
    else navigation.navigate('RentFreedomOptions');
  };
}
