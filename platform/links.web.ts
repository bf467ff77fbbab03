import { browserPhone } from './browserPhone';
import type { Links } from './links.types';
import { withoutRepeats } from './withoutRepeats';

export const links: Links = {
  open: withoutRepeats((address) => {
    browserPhone.opened.push(address);
    // A browser hands calls and mails to the computer only on a press of a link of its own: they are just noted.
    if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  }),
};
