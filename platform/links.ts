import { Linking } from 'react-native';

import type { Links } from './links.types';

export const links: Links = {
  open: (address) => void Linking.openURL(address).catch(() => undefined),
  canOpen: (address) => Linking.canOpenURL(address),
};
