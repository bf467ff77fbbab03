/*
 * Checks that a record matches just the PIN it was made from, and that a missing or altered one
 * gives false instead of an exception. The tests share one record, as each digest is slow to make,
 * and change copies of it.
 */
import { createPinDigest, matchesPinDigest } from './pinDigest';
import type { PinDigest } from './pinDigest';

let record: PinDigest;
beforeAll(async () => {
  record = await createPinDigest('0192');
});

test('a PIN matches its own digest only', async () => {
  expect(await matchesPinDigest('0192', record)).toBe(true);
  // "192" guards the leading zero: PINs are compared as text, not as numbers.
  for (const wrong of ['0193', '192', '']) expect(await matchesPinDigest(wrong, record)).toBe(false);
});

test('equal PINs have different digests', async () => {
  expect((await createPinDigest('0192')).digest).not.toBe(record.digest);
});

test.each<[string, Partial<PinDigest> | null]>([
  ['is missing', null],
  ['has lost its digest', { digest: '' }],
  ['has another salt', { salt: '00'.repeat(16) }],
  ['has a damaged salt', { salt: 'salt' }],
  ['names another cost', { N: 2048 }],
  ['names an impossible cost', { N: -1 }],
])('nothing matches a record that %s', async (_fault, change) => {
  expect(await matchesPinDigest('0192', change && { ...record, ...change })).toBe(false);
});
