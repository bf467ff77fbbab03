import type * as ReactNative from 'react-native';

import type * as Scaling from '@packages/scaling';

const size = (width: number, height: number) => ({ width, height, scale: 3, fontScale: 1 });

test.each([
  ['lies on its side gets the sizes of an upright one', size(2400, 1080), size(2400, 1080), [360, 800]],
  ['shares its upright screen gets those of the window', size(1080, 900), size(1080, 2400), [360, 300]],
])('a phone that %s', (_case, windowPhysicalPixels, screenPhysicalPixels, sizes) => {
  jest.resetModules();
  const { Dimensions }: typeof ReactNative = require('react-native');
  Dimensions.set({ windowPhysicalPixels, screenPhysicalPixels } as never);
  const { SCREEN_WIDTH, SCREEN_HEIGHT }: typeof Scaling = require('@packages/scaling');
  expect([SCREEN_WIDTH, SCREEN_HEIGHT]).toEqual(sizes);
});
