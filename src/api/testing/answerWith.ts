import { getAPIHost } from '@packages/request';

import { refusal } from './refusal';

/** A call that was sent: its method or path, and what it carried. */
export type SentCall = { method: string; params: Record<string, unknown> };

/**
 * Plays the backend: answers the given methods and refuses all others. A function is asked anew for each call and
 * may wait or fail; a `Response` goes out as it is. The list of sent calls that it gives goes on growing.
 */
export function answerWith(answers: Record<string, unknown>) {
  const sent: SentCall[] = [];

  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, { body, signal } = {}) => {
    const [path, query] = String(address).replace(getAPIHost(), '').split('?');
    const method = path.replace('api/pmobile/', '');
    const { params, ...rest } = typeof body === 'string' ? JSON.parse(body) : {};
    const call = {
      method,
      params: { ...Object.fromEntries(new URLSearchParams(query)), ...rest, ...params },
    };
    sent.push(call);

    if (!(method in answers)) return refusal(500, 'The test has no answer for this call.');
    const given = answers[method];
    const answer =
      typeof given === 'function' ? await Promise.race([given(call.params), untilEnded(signal)]) : given;
    if (answer instanceof Response) return answer.clone();
    // Only the service's own calls wrap what they answer.
    const isWrapped = path !== method && !method.startsWith('mta/');
    return Response.json(isWrapped ? { result: answer } : answer);
  });
  return sent;
}

/** Fails like `fetch` itself when the caller gives the call up. */
const untilEnded = (signal?: AbortSignal | null) =>
  new Promise<never>((_, fail) =>
    signal?.addEventListener('abort', () => fail(new DOMException('The call was given up.', 'AbortError'))),
  );
