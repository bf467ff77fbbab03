import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';

import type { ClientBanner } from '@/api/banners';
import type { PreBookedVehicle } from '@/api/client';
import { TARIFFS_IDS } from '@/base/tariffs';
import {
  clearOrderPrice,
  setOrderColor,
  setOrderDealership,
  setOrderEngine,
  setOrderModel,
  setOrderPlan,
  setOrderSelectedFrom,
  setOrderSelectedTill,
  setOrderTypeOrder,
  setPriorityRentVehicleId,
} from '@/store/order/orderSlice';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';

import { getDealerStart } from './getDealerStart';
import { getModelName } from './NextCarCard';

/** Makes an order of the pre-booked car, and leads to its options or first to the choice of a bonus. */
export function usePayPriorityRent(vehicle: PreBookedVehicle, yearPromotion?: ClientBanner | null) {
  const navigation = useNavigation();
  const store = useStore<RootState>();

  return function pay() {
    const { vehicleId, preBooked } = vehicle;
    if (!preBooked) return;
    const name = getModelName(vehicle);
    const start = getDealerStart(preBooked);
    for (const action of [
      setPriorityRentVehicleId(vehicleId),
      setOrderModel({ model_id: name, model: name }),
      setOrderEngine({ engine_id: preBooked.engine }),
      setOrderColor({ color: preBooked.color }),
      setOrderPlan({ priceType: preBooked.price_type }),
      setOrderDealership({ enum: preBooked.transport_park }),
      setOrderSelectedFrom(start),
      setOrderSelectedTill(start),
      setOrderTypeOrder(TARIFFS_IDS.FREEDOM),
      clearOrderPrice(), // that of another car, whose order was given up
    ])
      store.dispatch(action);

    const state = store.getState();
    const hasChoice = !yearPromotion?.both && (yearPromotion?.benefits?.length ?? 0) > 1;
    // The choice shows the promotion itself. One that has not come must not keep anybody from paying.
    if (hasChoice && !state.order.selectedBenefit && selectFreedomYearPromotion(state))
      navigation.navigate('YearPromotionBenefitSelection', { hasPreOrder: true });
    else navigation.navigate('RentFreedomOptions');
  };
}
