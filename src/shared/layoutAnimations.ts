import type { LayoutAnimationConfig } from 'react-native';

import { IS_IOS } from '@packages/scaling';

const fade = { type: 'linear', property: 'opacity' } as const;

// For `animateNextLayout`, right before the state changes.

/** Content that changes: a filter, a loaded list. */
export const layoutAnimationConfigDefault: LayoutAnimationConfig = {
  duration: 250,
  create: fade,
  update: fade,
  delete: fade,
};

/** @public The cars of a dealership on the daily tariff's map. */
export const layoutAnimationConfigCarouselCars: LayoutAnimationConfig = {
  duration: 10,
  create: { type: 'easeInEaseOut', property: 'opacity', delay: 150, duration: 250 },
  update: { type: 'spring', springDamping: IS_IOS ? 0.85 : 1.65, duration: 250 },
  delete: { type: 'easeInEaseOut', property: 'opacity', duration: 150 },
};

/** Changes at once, also when another animation has been announced. */
export const layoutAnimationConfigEmpty: LayoutAnimationConfig = { duration: 0 };
