import { getUserProfile } from '@/api/client';
import type { UserProfile } from '@/api/client';
import { isFetchRestricted } from '@/api/isFetchRestricted';
import { isGoodAnswer } from '@/api/isGoodAnswer';

/** What came: a profile, only the status of a customer whom the backend turns away, or nothing. */
export type LoadedProfile = { profile?: UserProfile; status?: number };

/**
 * Questions may overtake each other. So each has a number, and what is older than the last stored answer is dropped:
 * `stored` counts for what `getUserProfileOrigin` stores, `profile` for the profile alone.
 */
export const questions = { asked: 0, stored: 0, profile: 0 };

/** Loads the profile and stores nothing yet. */
export async function askForUserProfile(): Promise<LoadedProfile> {
  const answer = await getUserProfile();
  if (isFetchRestricted(answer)) return { status: answer.userStatus };
  if (!isGoodAnswer(answer) || answer.status === undefined) return {}; // a text or a list is no profile
  return { profile: answer, status: answer.status };
}
