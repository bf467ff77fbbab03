import { fetchAPIContextRef } from '@packages/request';

/**
 * For the few requests that carry the token themselves: always a fresh one, from the refresh that all
 * share. Fails when that fails or nobody is signed in.
 */
export async function getAccessToken(): Promise<string> {
  const token = await fetchAPIContextRef?.getToken();
  if (!token) throw new Error('Nobody is signed in.');
  return token;
}
