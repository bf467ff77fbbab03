/**
 * `fetch` never gives up by itself. This `signal` ends the request after so many milliseconds, also when the answer has
 * begun to come and stalls halfway.
 */
export function timeLimit(milliseconds = 20_000, cancellation = new AbortController()): AbortSignal {
  setTimeout(() => cancellation.abort(), milliseconds);
  return cancellation.signal;
}
