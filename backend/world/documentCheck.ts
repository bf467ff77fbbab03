import type { Account } from './Account.ts';
import { SECOND } from './dates.ts';
import type { World } from './World.ts';

const BEING_CHECKED = 2;
const CHECK_TIME = 10 * SECOND;

/** By the customer's status after the check. */
const outcomes = { 0: 'scoringFailed', 3: 'needScoring', 4: 'scoringPassed' } as const;

/** New photos have come. */
export function beginDocumentCheck(world: World, account: Account) {
  account.status = BEING_CHECKED;
  account.rescoring.scoringStatus = 'scoringInProgress';
  startDocumentCheck(world, account);
}

/** Sign-in, new photos and a first card set the check going; without a card it does not begin. */
export function startDocumentCheck(world: World, account: Account) {
  if (account.status === BEING_CHECKED && account.cards.length)
    account.verdict.at ??= world.now() + CHECK_TIME;
}

/** The customer's status, once the check that may have ended meanwhile is counted in. */
export function currentStatus(world: World, account: Account) {
  const { status, at = Infinity } = account.verdict;
  if (account.status === BEING_CHECKED && at <= world.now()) {
    account.status = status;
    account.rescoring.scoringStatus = outcomes[status as keyof typeof outcomes];
    account.verdict = { status: 4 };
  }
  return account.status;
}
