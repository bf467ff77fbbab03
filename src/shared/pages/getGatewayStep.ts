import type { UCSResult } from '@/api/payments';

export type GatewayOrder = Pick<UCSResult, 'formUrl' | 'url_succes' | 'url_error'>;

/** Addresses are compared letter by letter, as the gateway gave them. An empty one leads nowhere. */
const beginsWith = (address: string, start?: string) => (start ? address.startsWith(start) : false);

/** What an address of the gateway's page means. The pages of the gateway and of banks in between mean nothing. */
export function getGatewayStep(address: string, { formUrl, url_succes, url_error }: GatewayOrder) {
  if (beginsWith(address, formUrl)) return 'form';
  if (beginsWith(address, url_succes)) return 'paid';
  if (beginsWith(address, url_error)) return 'refused';
  return undefined;
}
