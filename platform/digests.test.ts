/*
 * Checks the digests against known values; the Cyrillic input also pins down that text is hashed
 * as UTF-8.
 */
import { md5, sha256, uuidByName } from './digests';

test.each([
  ['md5', md5('Велмора'), '3fd79ea5e0fc9d24e6f04876282bc391'],
  ['sha256', sha256('Велмора'), '854a1d127f370367a71cec91d34cf05f81d494082844a901a8be3f419d2b56a9'],
  ['a UUID by name', uuidByName('http://www.example.com/'), 'fcde3c85-2270-590f-9e7c-ee003d65e0e2'],
])('%s gives the known value', (_name, digest, known) => {
  expect(digest).toBe(known);
});
