import { Dimensions } from 'react-native';
import type { ScaledSize } from 'react-native';

import { foreground } from '@platform/foreground';
import { restart } from '@platform/restart';

/** Sizes are worked out once. Whoever returns from the system's settings with another text size gets a new start. */
export function restartOnNewTextSize() {
  let known: number | undefined; // an iPhone may correct itself before the customer first leaves
  foreground.onChange((state) => {
    if (state !== 'active') known ??= Dimensions.get('window').fontScale;
  });
  Dimensions.addEventListener('change', ({ window }: { window: ScaledSize }) => {
    if (known && window.fontScale !== known) restart();
  });
}
