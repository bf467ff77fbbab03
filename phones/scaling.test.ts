import { Dimensions } from 'react-native';

import type * as Scaling from '@packages/scaling';

test('a phone that lies on its side at the start gets the sizes of an upright one', () => {
  const window = { width: 2400, height: 1080, scale: 3, fontScale: 1 };
  Dimensions.set({ windowPhysicalPixels: window } as never);
  const { SCREEN_WIDTH, SCREEN_HEIGHT }: typeof Scaling = require('@packages/scaling');
  expect([SCREEN_WIDTH, SCREEN_HEIGHT]).toEqual([360, 800]);
});
