import type { CallRequest } from '../calls/Call.ts';
import { SECOND } from './dates.ts';
import { newId } from './rents.ts';
import type { GatewayOrder } from './World.ts';

/** Seconds for which an order can be paid. */
const TIMEOUT = 1200;

/** Opens an order at the payment gateway; only its paid link runs `pay`. */
export function openGatewayOrder(
  { world, origin, lang }: Pick<CallRequest, 'world' | 'origin' | 'lang'>,
  order: Pick<GatewayOrder, 'sum' | 'pay'> & Partial<GatewayOrder>,
) {
  const id = newId();
  const openUntil = world.now() + TIMEOUT * SECOND;
  world.gatewayOrders.set(id, { id, isCardBinding: false, isPaid: false, openUntil, ...order });
  return {
    formUrl: `${origin}/gateway/${id}?lang=${lang}`,
    orderId: id,
    url_succes: `${origin}/gateway-result/paid`,
    url_error: `${origin}/gateway-result/refused`,
    timeout: TIMEOUT,
  };
}
