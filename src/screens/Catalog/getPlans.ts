import { getModelTariffs } from '@/api/catalog';
import type { RootState } from '@/store/RootState';

import { getPriced } from './getPriced';

/** Asks for the plans of the car that is being ordered. */
export async function getPlans({ order, profile }: RootState) {
  const { model, typeOrder, engine, color } = order;
  return getPriced(await getModelTariffs(model, typeOrder ?? '', engine, color, profile.userCity));
}
