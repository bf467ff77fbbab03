import { links } from './links';

/** Pages for Android may write "intent://pay#Intent;scheme=bank;…;end" for "bank://pay". */
const INTENT = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);.*/i;

/**
 * Whether a page may go to an address by itself. Others, like a bank's "bank://…", are the system's; files and scripts
 * go nowhere.
 */
export function staysInPage(address: string): boolean {
  if (/^(https?|about|data|blob):/i.test(address)) return true;
  const target = address.replace(INTENT, '$2:$1');
  if (!/^(file|content|javascript):/i.test(target)) links.open(target);
  return false;
}
