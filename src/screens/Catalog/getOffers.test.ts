/*
 * Checks which offers getOffers keeps and in what order it returns them. Each case lays its own
 * fields over a plain freedom order, and the names are compared as a list, so a wrong order fails
 * as well.
 */
import { getOffers } from './getOffers';

/**
 * The offers are unsorted on purpose of the check: 'many' has both kinds of stock and belongs to
 * each result, 'none' has neither and to no result.
 */
const offers = [
  { name: 'ordered', availability: 0, availability_preorder: 3 },
  { name: 'one', availability: 1, availability_preorder: 0 },
  { name: 'often ordered', availability: 0, availability_preorder: 8 },
  { name: 'none', availability: 0, availability_preorder: 0 },
  { name: 'many', availability: 5, availability_preorder: 1 },
];

test.each([
  ['cars that are there', {}, ['many', 'one']],
  [
    'cars on pre-order, once that was accepted',
    { preorderInfoNotified: true },
    ['many', 'often ordered', 'ordered'],
  ],
  ['both by priority', { priorityRentAvailable: true }, ['many', 'one', 'often ordered', 'ordered']],
  [
    'both by priority, also after a pre-order was accepted',
    { priorityRentAvailable: true, preorderInfoNotified: true },
    ['many', 'one', 'often ordered', 'ordered'],
  ],
  ['no priority on another tariff', { priorityRentAvailable: true, typeOrder: 'vozodered' }, ['many', 'one']],
])('offers %s', (_case, order, names) => {
  const plain = { preorderInfoNotified: false, priorityRentAvailable: false, typeOrder: 'freedom' };
  expect(getOffers(offers, { ...plain, ...order }).map(({ name }) => name)).toEqual(names);
});
