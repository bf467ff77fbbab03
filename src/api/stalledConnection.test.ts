import { fetchApiGet } from './fetchApiGet';

test('a request ends when the connection stalls', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation((_address, { signal } = {}) => {
    const { promise, reject } = Promise.withResolvers<never>();
    signal?.addEventListener('abort', () => reject(signal.reason as Error));
    return promise;
  });
  const onEnd = jest.fn();
  void fetchApiGet('contract', 'url').then(onEnd);

  await jest.advanceTimersByTimeAsync(19_000);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(onEnd).toHaveBeenCalledWith(undefined);
  jest.useRealTimers();
});
