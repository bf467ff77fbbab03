import { sleep } from '@packages/ui-kit/sleep';
import { network } from '@platform/network';

/**
 * What a promise gives, or nothing when it takes longer than the slowest request (20 s) and some quick ones beside it.
 * Without a network a request waits for one for ever, and whoever starts the application must not: they are told soon.
 */
export const withinTime = <Result>(promise: Promise<Result>) => Promise.race([promise, losePatience()]);

async function losePatience() {
  await sleep(5000);
  if (await network.isConnected()) await sleep(20_000);
  return undefined;
}
