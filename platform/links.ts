/*
 * Hands addresses to the system; the empty catch keeps a failure from becoming an unhandled
 * rejection.
 */
import { Linking } from 'react-native';

import type { Links } from './links.types';
import { withoutRepeats } from './withoutRepeats';

export const links: Links = {
  open: withoutRepeats((address) => void Linking.openURL(address).catch(() => undefined)),
};
