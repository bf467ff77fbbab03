/*
 * Checks the arithmetic of the scaling package on made-up windows. The package reads the window
 * once, while its modules load, so each test calls loadOn for a fresh copy and asks that copy for
 * its sizes. The expected numbers follow from the design window of 375 by 667.
 */
import type * as Scaling from './index';

/** The package as it loads on a phone with this window. */
function loadOn({ width = 375, height = 667, fontScale = 1, OS = 'ios' }): typeof Scaling {
  const facts = {
    Dimensions: { get: () => ({ width, height, fontScale }) },
    Platform: { OS },
    PixelRatio: { roundToNearestPixel: (size: number) => Math.round(size * 3) / 3 },
  };
  // Without this, a second call would get the modules cached by the first, with the first window's
  // sizes. The mocks must stand before the require below.
  jest.resetModules();
  // The browser form of the toolkit gives each of its facilities a module of its own.
  for (const [name, fact] of Object.entries(facts))
    jest.doMock(`react-native-web/dist/exports/${name}`, () => fact);
  return require('./index');
}

test('sizes follow the window, text stays in proportion when the system enlarges it', () => {
  const design = loadOn({});
  expect([design.scaleVertical(40), design.scaleHorizontal(40), design.scaleFontSize(13)]).toEqual([
    40, 40, 13,
  ]);

  // 300 / 375 is 0.8 and 800.4 / 667 is 1.2. Text of 13 is first divided by 1.3, and the 10
  // becomes 8 or 12. The padding takes 2 * 16 from 300.
  const slim = loadOn({ width: 300, height: 800.4, fontScale: 1.3 });
  expect(slim.scaleHorizontal(10)).toBe(8);
  expect(slim.scaleVertical(0)).toBe(0);
  expect(slim.scaleFontSize(13)).toBeCloseTo(8);
  expect(slim.scaleLineHeight(13)).toBeCloseTo(12);
  expect(slim.WIDTH_WITH_PADDING).toBe(268);
});

test('a tablet has the sizes of a large phone, and its own width', () => {
  const { scaleHorizontal, scaleVertical, SCREEN_WIDTH } = loadOn({ width: 1280, height: 1800 });
  expect([scaleHorizontal(375), scaleVertical(667), SCREEN_WIDTH]).toEqual([440, 956, 1280]);
});

test.each([
  [320, 'EXTRA_SMALL', 320],
  [375, 'SMALL', 375],
  [414, 'MEDIUM', 414],
  [415, 'LARGE', null],
] as const)('a window %i wide is %s and asks for pictures %s wide', (width, mode, imageWidth) => {
  const metrics = loadOn({ width });
  expect([metrics.SCREEN_WIDTH_MODE, metrics.IMAGE_WIDTH_MODEL]).toEqual([mode, imageWidth]);
});

// At 414, 24 grows to 26.496 and is cut back to 24, while 100 grows to 110.4 and rounds to 110. At
// 360, 24 shrinks to 23.04, then 23, less 2.
test.each([
  ['never enlarges by itself', { width: 414 }, 24, undefined, 24],
  ['enlarges up to a maximum', { width: 414 }, 100, 120, 110],
  ['is 2 less on Android', { width: 360, OS: 'android' }, 24, undefined, 21],
])('scale %s', (_case, window, value, max, size) => {
  expect(loadOn(window).scale(value, 'width', max)).toBe(size);
});

test('createStyle scales what has an axis, and leaves circles and opted-out sizes alone', () => {
  const { createStyle } = loadOn({ width: 300 });
  const sheet = createStyle({
    card: { width: 100, height: 50, margin: 10, color: 'red', _uminWidth: 40 },
    circleBig: { width: 100 },
  });
  // minWidth has lost its "_u" but keeps its 40; margin belongs to neither axis.
  expect(sheet).toEqual({
    card: { width: 80, height: 50, minWidth: 40, margin: 10, color: 'red' },
    circleBig: { width: 100 },
  });
});
