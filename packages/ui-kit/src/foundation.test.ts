/*
 * Checks the image addresses, the scaling of styles and the choice of a picture's source. What
 * depends on the window or the platform goes through loadOn, which loads a fresh kit under mocked
 * facts. findPicture is imported directly, so its cases match the size in an address by pattern
 * only.
 */
import { findPicture } from './findPicture';
import type * as UiKit from './index';

/** The kit as it loads on a phone with this window. */
function loadOn({ width = 375, height = 667, OS = 'ios' }): typeof UiKit {
  const facts = { Dimensions: { get: () => ({ width, height }) }, Platform: { OS, select: () => '' } };
  // The reset and the mocks must come before the require below, or a module already loaded would
  // keep the window of an earlier case.
  jest.resetModules();
  // The browser form of the toolkit gives each of its facilities a module of its own.
  for (const [name, fact] of Object.entries(facts))
    jest.doMock(`react-native-web/dist/exports/${name}`, () => fact);
  return require('./index');
}

// The size is 1.5 times the width, rounded down: 375 gives 562.5 and so 562. The row for 400
// expects 621, which is 1.5 times 414, while 401 gives 601 again.
test.each([
  [320, 480],
  [375, 562],
  [400, 621],
  [401, 601],
  [428, 642],
])('a window %i wide asks the image host for pictures %i wide', (width, size) => {
  const { generateImageUri, HARDCODED_API_CONFIG } = loadOn({ width });
  expect(generateImageUri('/car.png', 1)).toBe(
    `${HARDCODED_API_CONFIG.API_HOST_IMAGES}/car.png?size=${size}`,
  );
});

test('a style is scaled along its axes on a phone, and copied as it is on a web page', () => {
  const style = { height: 10, width: '50%', left: 10, margin: 8, fontSize: 14, color: 'red' };
  const phone = loadOn({ width: 300, height: 800.4 });
  // Against 375 by 667 this window is 0.8 as wide and 1.2 as high, so left becomes 8, fontSize
  // 11.2 and height 12. The percentage, the margin and the colour stay as they were.
  expect(phone.getMappedStyle(style)).toEqual({ ...style, height: 12, left: 8, fontSize: 11.2 });
  // The later entry of the array wins before scaling: 5 times 0.8 is 4.
  expect(phone.getMappedStyle([style, { left: 5 }])).toMatchObject({ height: 12, left: 4 });
  expect([phone.getMappedStyle(), phone.getMappedStyle(null)]).toEqual([{}, null]);

  // The window is twice as wide as 375, so any scaling by width would show in the result.
  expect(loadOn({ width: 750, OS: 'web' }).getMappedStyle(style)).toEqual(style);
});

const onKitHost = expect.stringMatching(/^https?:.*\/car\.png\?size=\d+$/);
/**
 * Its own toString is what marks the record as bundled, so findPicture hands it back whole and
 * leaves its uri alone.
 */
const bundled = { uri: '/assets/car.png', width: 40, height: 40, toString: () => '/assets/car.png' };

test.each([
  ['a path', '/car.png', { source: { uri: onKitHost }, cachePolicy: 'disk' }],
  ['an address', 'https://host/car.png', { source: { uri: 'https://host/car.png' }, cachePolicy: 'disk' }],
  [
    'a record with a path and a cache of its own',
    { uri: '/car.png', cachePolicy: 'none', width: 40 },
    { source: { uri: onKitHost, width: 40 }, cachePolicy: 'none' },
  ],
  ['a picture of the application on a phone', 7, { source: 7 }],
  ['a picture of the application in the browser', bundled, { source: bundled }],
  ['nothing', null, { source: null }],
] as const)('finds %s', (_case, source, picture) => {
  expect(findPicture(source)).toEqual(picture);
});
