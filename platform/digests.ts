import { md5 as md5Bytes, sha1 } from '@noble/hashes/legacy.js';
import { sha256 as sha256Bytes } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** All digests are hexadecimal texts in lower case. */
export const md5 = (text: string) => bytesToHex(md5Bytes(utf8ToBytes(text)));
export const sha256 = (text: string) => bytesToHex(sha256Bytes(utf8ToBytes(text)));

/** The same name always gives the same UUID (version 5, in the standard's name space for URLs). */
export function uuidByName(name: string) {
  const nameSpace = Uint8Array.from('6ba7b8119dad11d180b400c04fd430c8'.match(/../g)!, (pair) =>
    parseInt(pair, 16),
  );
  const bytes = sha1(Uint8Array.from([...nameSpace, ...utf8ToBytes(name)])).slice(0, 16);
  bytes[6] = (bytes[6] & 0x0f) | 0x50;
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  return bytesToHex(bytes).replace(/(.{8})(.{4})(.{4})(.{4})(.{12})/, '$1-$2-$3-$4-$5');
}
