import { bindCard } from '@/api/cards';
import { getAccessToken } from '@/api/getAccessToken';
import { isGoodAnswer } from '@/api/isGoodAnswer';

/** The gateway's order for a new card; nothing when there is no form to show. */
export async function openCardForm() {
  const order = await bindCard(await getAccessToken());
  return isGoodAnswer(order) && order.formUrl ? order : undefined;
}
