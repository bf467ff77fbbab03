import { Dimensions } from 'react-native';

import { foreground } from '@platform/foreground';
import { phoneSettings } from '@platform/phoneSettings';
import { restart } from '@platform/restart';

const getSizes = () => `${Dimensions.get('window').fontScale} ${phoneSettings.getDisplayScale()}`;

/**
 * Sizes are worked out once. Whoever returns from the system's settings with another size of texts, or of all that is
 * displayed, gets a new start.
 */
export function restartOnNewTextSize() {
  let known: string | undefined; // an iPhone may correct itself before the customer first leaves
  foreground.onChange((state) => {
    if (state !== 'active') known ??= getSizes();
  });
  Dimensions.addEventListener('change', () => {
    if (known && getSizes() !== known) restart();
  });
}
