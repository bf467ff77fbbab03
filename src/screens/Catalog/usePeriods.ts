import { useStore } from 'react-redux';

import { getModelPeriods } from '@/api/catalog';
import { getActiveDrivings } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { useAnswer } from '@/shared/useAnswer';
import type { OrderState } from '@/store/order/orderSlice';
import type { RootState } from '@/store/RootState';

import { getPriced } from './getPriced';

/** Whether a running rent keeps the customer from this order. */
type Blocks = (rent: ActiveDriving, order: OrderState) => boolean;

/** The periods of the chosen car, the shortest first, and whether a rent stands in the way. */
export function usePeriods(blocks: Blocks) {
  const store = useStore<RootState>();
  return useAnswer(async () => {
    const { order, profile } = store.getState();
    const { model, typeOrder, engine, color } = order;
    const periods = getPriced(await getModelPeriods(model, typeOrder ?? '', engine, color, profile.userCity));
    if (!isGoodAnswer(periods)) return periods;
    const rents = await getActiveDrivings();
    return {
      periods: [...periods].sort((one, other) => one.pricePeriod.duration - other.pricePeriod.duration),
      isBlocked: isGoodAnswer(rents) && rents.some((rent) => blocks(rent, order)),
    };
  }, [store, blocks]);
}
