/*
 * Tries swipes just around the shortest length and past both ends.
 */
import { getNextSlide } from './getNextSlide';

test.each([
  ['a tremble of the finger', 2, -9, 2],
  ['a short swipe', 2, -10, 3],
  ['a short swipe back', 2, 10, 1],
  ['a swipe over two slides', 2, -450, 4],
  ['a swipe at the first slide', 0, 200, 0],
  ['a swipe at the last slide', 5, -200, 5],
])('%s', (_case, slide, way, next) => {
  // Slides are 300 wide: 450 points make 1.5 slides, rounded to 2.
  expect(getNextSlide(slide, way, 300, 6)).toBe(next);
});
