import { sleep } from '@/base/sleep';

/**
 * What a promise gives, or nothing when that takes longer than a request may. Without a network a request waits for
 * one for ever, and whoever starts the application must not.
 */
export const withinTime = <Result>(promise: Promise<Result>, milliseconds = 20_000) =>
  Promise.race([promise, sleep(milliseconds).then(() => undefined)]);
