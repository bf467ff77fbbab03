import { links } from './links';

/**
 * Whether a page may go to an address by itself. Others, like a bank's "bank://…", are the system's; files and scripts
 * go nowhere.
 */
export function staysInPage(address: string): boolean {
  if (/^(https?|about|data|blob):/i.test(address)) return true;
  if (!/^(file|content|javascript):/i.test(address)) links.open(address);
  return false;
}
