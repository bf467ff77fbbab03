/*
 * Bounds the waiting time from both sides, with fake timers and a replaced `fetch`: a read without
 * an answer must end, while an upload that takes a minute must not be cut off.
 */
import { startRequests } from '@packages/request/testing/startRequests';

import { putCarDamages } from './damages';
import { fetchApiGet } from './fetchApiGet';

test('a request ends when the connection stalls', async () => {
  jest.useFakeTimers();
  // Never answers; only the caller's abort signal ends it, so without one `onEnd` would never run.
  jest.spyOn(globalThis, 'fetch').mockImplementation((_address, { signal } = {}) => {
    const { promise, reject } = Promise.withResolvers<never>();
    signal?.addEventListener('abort', () => reject(signal.reason as Error));
    return promise;
  });
  const onEnd = jest.fn();
  void fetchApiGet('contract', 'url').then(onEnd);

  // Still waiting after 19 s, ended by 21 s: the limit lies between the two.
  await jest.advanceTimersByTimeAsync(19_000);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(onEnd).toHaveBeenCalledWith(undefined);
  jest.useRealTimers();
});

test('photos of a damage arrive over a slow network too', async () => {
  startRequests();
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    await new Promise((go) => setTimeout(go, 60_000));
    return Response.json({ result: { status: 'ok' } });
  });
  const onEnd = jest.fn();
  void putCarDamages(7, 'hood', 'dent', ['photo']).then(onEnd);
  await jest.advanceTimersByTimeAsync(61_000);
  expect(onEnd).toHaveBeenCalledWith({ status: 'ok' });
  jest.useRealTimers();
});
