/*
 * Shortens a user's name to the first name and the initial of the last, both capitalised and
 * joined by `NBSP`.
 */
import { NBSP } from './NBSP';

type NamedUser = { first_name?: string; last_name?: string; middle_name?: string };

/** "Анна К." */
export function getShortUserName(user: NamedUser | null | undefined): string {
  const firstName = user?.first_name;
  const lastName = user?.last_name;
  const parts = [
    firstName && firstName.charAt(0).toUpperCase() + firstName.slice(1),
    lastName && `${lastName.charAt(0).toUpperCase()}.`,
  ];
  // Missing names drop out, so a last name alone leaves just its initial, and no name at all gives
  // the dash.
  return parts.filter(Boolean).join(NBSP) || '—';
}
