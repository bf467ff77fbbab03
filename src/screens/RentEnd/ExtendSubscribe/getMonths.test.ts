/*
 * Checks the looks, the totals and the choice of possible last months on one subscription of four
 * months that can grow.
 */
import { getMonths, getTotal } from './getMonths';

/**
 * Dates and price are the same for all months, so only status and place make a difference.
 */
const month = (status: string) => ({ date_start: '2026-03-10', date_end: '2026-04-10', status, price: 300 });
const terms = {
  freedomItems: ['PAYED', 'PAYED', 'PAYED', 'SUSPENSE', 'POSSIBLE', 'POSSIBLE', 'POSSIBLE', 'POSSIBLE'].map(
    month,
  ),
  freedomPrices: [
    { period: [1, 5] as [number, number], price: 300 },
    { period: [6, 7] as [number, number], price: 250 },
  ],
};

// Four months at 300 make 1200. A fifth adds 300; with a sixth, both added months cost 250, which
// gives 1700.
test.each([
  [undefined, 'first paid paid last free free free free', 1200],
  [4, 'first paid paid last free free free free', 1200], // it has been added meanwhile
  [5, 'first paid paid formerLast chosen free free free', 1500],
  [6, 'first paid paid formerLast added chosen free free', 1700],
])('with %s as the last month', (chosen, looks, total) => {
  const months = getMonths(terms, chosen);
  expect(months.map(({ look }) => look).join(' ')).toBe(looks);
  expect(getTotal(months)).toBe(total);
});

// The eighth month is free too, but the bands end at 7.
test('only a later month can be the last one, and only one whose price is known', () => {
  const months = getMonths(terms);
  expect(months.filter(({ canBeLast }) => canBeLast).map(({ number }) => number)).toEqual([5, 6, 7]);
});
