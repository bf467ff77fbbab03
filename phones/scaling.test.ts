import type * as ReactNative from 'react-native';

import type * as Scaling from '@packages/scaling';

const size = (width: number, height: number) => ({ width, height, scale: 3, fontScale: 1 });

test.each([
  ['on its side, as an upright one', size(2400, 1080), size(2400, 1080), [360, 800]],
  ['upright, in the half of its screen, as it is', size(1080, 900), size(1080, 2400), [360, 300]],
])('a phone that starts the application %s', (_case, windowPhysicalPixels, screenPhysicalPixels, sizes) => {
  jest.resetModules();
  const { Dimensions }: typeof ReactNative = require('react-native');
  Dimensions.set({ windowPhysicalPixels, screenPhysicalPixels } as never);
  const { SCREEN_WIDTH, SCREEN_HEIGHT }: typeof Scaling = require('@packages/scaling');
  expect([SCREEN_WIDTH, SCREEN_HEIGHT]).toEqual(sizes);
});
