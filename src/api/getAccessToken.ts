import { fetchAPIContextRef } from '@packages/request';

/**
 * For the few requests that carry the token themselves: always a fresh one, from the refresh that all
 * share. Names the one that was `refused`, if any. Fails when that fails or nobody is signed in.
 */
export async function getAccessToken(refused?: string): Promise<string> {
  const token = await fetchAPIContextRef?.getToken(refused);
  if (!token) throw new Error('Nobody is signed in.');
  return token;
}

/** Sends with the token, and once more with a new one where it is refused. */
export async function sendWithToken(
  token: string,
  send: (token: string) => Promise<Response>,
): Promise<Response> {
  const response = await send(token);
  return response.status === 401 ? send(await getAccessToken(token)) : response;
}
