/** Points from which on a move is a swipe. */
export const SWIPE = 10;

/** The card that comes to the front when `card` has been swiped so many points to the right, or to the left below 0. */
export function getNextCard(card: number, way: number, cardWidth: number, count: number): number {
  'worklet';
  if (Math.abs(way) < SWIPE) return card;
  const passed = Math.max(1, Math.round(Math.abs(way) / cardWidth));
  return Math.min(count - 1, Math.max(0, card - Math.sign(way) * passed));
}
