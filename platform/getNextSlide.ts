/** The shortest swipe, in points. */
export const SWIPE = 10;

/** What comes to the front when `slide` has been swiped `way` points to the right, or to the left if below 0. */
export function getNextSlide(slide: number, way: number, slideWidth: number, count: number): number {
  'worklet';
  if (Math.abs(way) < SWIPE) return slide;
  const passed = Math.max(1, Math.round(Math.abs(way) / slideWidth));
  return Math.min(count - 1, Math.max(0, slide - Math.sign(way) * passed));
}
