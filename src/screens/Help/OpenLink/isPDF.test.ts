/*
 * Pins down that only the very end of the address counts, in either case of letters.
 */
import { isPDF } from './isPDF';

test.each([
  ['https://velmora.example/rules.PDF', true],
  ['https://velmora.example/rules/7#pdf', true],
  ['https://velmora.example/rules.pdf/', false],
  ['https://velmora.example/getpdf?vehicle_id=7', false],
  ['', false],
])('%s is a document: %s', (url, isDocument) => expect(isPDF(url)).toBe(isDocument));
