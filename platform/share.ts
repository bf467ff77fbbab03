import { shareAsync } from 'expo-sharing';

import type { Share } from './share.types';

export const share: Share = {
  file: (path) => shareAsync(`file://${path}`),
};
