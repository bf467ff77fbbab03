import { scryptAsync } from '@noble/hashes/scrypt.js';
import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';

import { randomId } from '@platform/randomId';

/** What is kept of a PIN in place of its digits: a salted digest that is slow to make, and how it was made. */
export type PinDigest = {
  salt: string;
  digest: string;
  /** The work that one digest costs, named as scrypt names it. */
  N: number;
  r: number;
  p: number;
};

// The customer waits for this at every start, and phones work it out slowly: measure on an old one before raising it.
// Stored records keep the cost that they were made with.
const cost = { N: 512, r: 8, p: 1 };

/** Works in short steps, between which the screen can draw. */
async function derive(pin: string, { salt, N, r, p }: Omit<PinDigest, 'digest'>) {
  return bytesToHex(await scryptAsync(pin, hexToBytes(salt), { N, r, p, dkLen: 32 }));
}

export async function createPinDigest(pin: string): Promise<PinDigest> {
  const recipe = { salt: randomId(), ...cost };
  return { ...recipe, digest: await derive(pin, recipe) };
}

/** Nothing matches a record that is missing or damaged. */
export async function matchesPinDigest(pin: string, record: PinDigest | null): Promise<boolean> {
  if (!record) return false;
  try {
    return isSameText(await derive(pin, record), record.digest);
  } catch {
    return false;
  }
}

/** Takes as long for texts that differ early as for those that differ late. */
function isSameText(one: string, other: string) {
  let difference = one.length ^ other.length;
  for (let i = 0; i < one.length; i++) difference |= one.charCodeAt(i) ^ other.charCodeAt(i);
  return difference === 0;
}
