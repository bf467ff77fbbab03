import type { Account } from './Account.ts';
import type { Failure } from './Failure.ts';
import type { Rent } from './Rent.ts';

/** An order of the payment gateway, and what happens once it is paid. */
export type GatewayOrder = {
  id: string;
  /** Roubles. */
  sum: number;
  isCardBinding: boolean;
  pay: () => void;
  /** An order is paid once, and not later than `openUntil`. */
  isPaid: boolean;
  openUntil: number;
};

/** Everything that the calls read and change. */
export type World = {
  now: () => number;
  accounts: Map<string, Account>;
  /** Access tokens with the customer and the end of each. */
  accessTokens: Map<string, { phone: string; expiresAt: number }>;
  refreshTokens: Map<string, string>;
  /** Ordered rents that nobody has paid for yet. */
  rentOrders: Map<string, { phone: string; rent: Rent }>;
  gatewayOrders: Map<string, GatewayOrder>;
  /** Pictures that customers have sent, by their path. */
  uploads: Map<string, { type: string; bytes: Uint8Array<ArrayBuffer> }>;
  failures: Failure[];
};

export const createWorld = (now: () => number = Date.now): World => ({
  now,
  accounts: new Map(),
  accessTokens: new Map(),
  refreshTokens: new Map(),
  rentOrders: new Map(),
  gatewayOrders: new Map(),
  uploads: new Map(),
  failures: [],
});
