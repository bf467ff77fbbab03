import { bytesToHex } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';

/** 32 hexadecimal digits that nobody can guess. */
export const randomId = () => bytesToHex(getRandomBytes(16));
