import type { CallRequest } from '../calls/Call.ts';
import { newId } from './rents.ts';
import type { GatewayOrder } from './World.ts';

/** Opens an order at the payment gateway; only its paid link runs `pay`. */
export function openGatewayOrder(
  { world, origin, lang }: Pick<CallRequest, 'world' | 'origin' | 'lang'>,
  order: Pick<GatewayOrder, 'sum' | 'pay'> & Partial<GatewayOrder>,
) {
  const id = newId();
  world.gatewayOrders.set(id, { id, isCardBinding: false, isPaid: false, ...order });
  return {
    formUrl: `${origin}/gateway/${id}?lang=${lang}`,
    orderId: id,
    url_succes: `${origin}/gateway-result/paid`,
    url_error: `${origin}/gateway-result/refused`,
    timeout: 1200,
  };
}
