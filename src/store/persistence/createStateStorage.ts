import { withNumbers } from '@/api/normalise';
import type * as PinModule from '@packages/pin';
import { keyValueStorage } from '@platform/keyValueStorage';
import { secureStorage } from '@platform/secureStorage';

import type { AuthState } from '../auth/authSlice';
import type { RootState } from '../RootState';

const KEY = 'persistedData';

/** The slices that outlive a restart. */
export const persistedSlices = [
  'auth',
  'profile',
  'locale',
  'banners',
  'persistAppState',
  'clientBanners',
  'tireFittingReducer',
  'newYearGame',
] as const;
export type PersistedState = Pick<RootState, (typeof persistedSlices)[number]>;

/** The fields of `auth` that only the system's secure storage may hold. */
const secretFields = ['token', 'refreshToken', 'pinCode'] as const;
type SecretField = (typeof secretFields)[number];
type Secrets = Pick<AuthState, SecretField>;

const secretEntryNames = ['a', 'b'] as const;
type SecretEntryName = (typeof secretEntryNames)[number];
type SecretEntries = Record<SecretField, SecretEntryName | null>;
type StoredRecord = Partial<PersistedState> & { secretEntries?: SecretEntries };

const noSecrets: Secrets = { token: null, refreshToken: null, pinCode: null };
const noEntries: SecretEntries = { token: null, refreshToken: null, pinCode: null };

/**
 * Keeps the state in a plain record and its secrets in secure storage.
 *
 * The two cannot be written in one step. So each secret has two entries: a new value goes to the free one,
 * and counts from the moment at which the plain record names it. Whenever the application is killed, the
 * record and the secrets that it names belong together.
 */
export function createStateStorage() {
  /** What lies in the storages now. */
  let secrets = noSecrets;
  let entries = noEntries;

  /** What the last run left. Whatever cannot be read is missing. A customer without their secrets is signed out. */
  async function read(): Promise<Partial<PersistedState>> {
    const { secretEntries, auth, ...slices } = await readRecord();
    const signedOut = { locale: slices.locale, persistAppState: slices.persistAppState };
    entries = secretEntries ?? noEntries;
    if (!auth) return signedOut;

    try {
      secrets = await readSecrets(entries);
    } catch {
      return signedOut;
    }
    const wholeAuth: AuthState = { ...secrets, ...auth };
    if (wholeAuth.isAuthorized && !wholeAuth.token) return signedOut;

    if (secretEntries) return { ...slices, auth: wholeAuth };

    // An older version kept the secrets in the record, the PIN as its digits and the car's id as a text.
    const state = {
      ...withNumbers('vehicleID')(slices),
      auth: { ...wholeAuth, pinCode: await digestPin(wholeAuth.pinCode) },
    };
    await write(state).catch(() => undefined);
    return state;
  }

  async function write(state: Partial<PersistedState>) {
    try {
      await writeOnce(state);
    } catch (failure) {
      const { token, pinCode } = state.auth ?? {};
      const hasNewPin = pinCode && pinCode !== secrets.pinCode;
      const mayOpenAccount = entries.token && (!token || !secrets.token || hasNewPin);
      if (!mayOpenAccount) throw failure;
      // The phone is full. The old record must not open the account without the new PIN, or after a sign-out: without its
      // secrets it opens nothing, so one removal that succeeds is enough. Its room may do for the new one.
      secrets = noSecrets;
      const removals = secretFields.map(
        (field) => entries[field] && secureStorage.remove(entryKey(field, entries[field])),
      );
      await Promise.all(
        [keyValueStorage.remove(KEY), ...removals].map((removal) => removal?.catch(() => undefined)),
      );
      await writeOnce(state);
    }
  }

  async function writeOnce(state: Partial<PersistedState>) {
    const { token = null, refreshToken = null, pinCode = null, ...auth } = state.auth ?? {};
    const newSecrets: Secrets = { token, refreshToken, pinCode };
    const changed = secretFields.filter(
      (field) => newSecrets[field] !== secrets[field] || (!newSecrets[field] && entries[field]),
    );

    const newEntries = { ...entries };
    for (const field of changed) {
      const entry = newSecrets[field] ? getFreeEntry(entries[field]) : null;
      newEntries[field] = entry;
      if (entry) await secureStorage.write(entryKey(field, entry), JSON.stringify(newSecrets[field]));
    }
    await keyValueStorage.write(KEY, JSON.stringify({ ...state, auth, secretEntries: newEntries }));

    secrets = newSecrets;
    entries = newEntries;
    await removeLeftovers(changed);
  }

  /**
   * Removes the entries that the record does not name: old values, and after a reinstall on iOS everything
   * that the removed application kept.
   */
  async function removeLeftovers(fields: readonly SecretField[] = secretFields) {
    for (const field of fields) {
      for (const entry of secretEntryNames) {
        if (entries[field] !== entry) await secureStorage.remove(entryKey(field, entry));
      }
    }
  }

  return { read, write, removeLeftovers };
}

async function digestPin(pin: unknown) {
  if (!pin) return null;
  const { createPinDigest }: typeof PinModule = require('@packages/pin');
  return createPinDigest(String(pin));
}

const getFreeEntry = (used: SecretEntryName | null): SecretEntryName => (used === 'a' ? 'b' : 'a');
const entryKey = (field: SecretField, entry: SecretEntryName) => `auth.${field}.${entry}`;

/** A damaged record is no record. */
async function readRecord(): Promise<StoredRecord> {
  try {
    const record: unknown = JSON.parse((await keyValueStorage.read(KEY)) ?? '{}');
    return typeof record === 'object' && record !== null ? record : {};
  } catch {
    return {};
  }
}

/** Fails when an entry that the record names is not there. */
async function readSecrets(entries: SecretEntries): Promise<Secrets> {
  const secrets = { ...noSecrets };
  for (const field of secretFields) {
    const entry = entries[field];
    if (!entry) continue;
    const text = await secureStorage.read(entryKey(field, entry));
    if (text === null) throw new Error(`The secure storage has lost ${field}.`);
    secrets[field] = JSON.parse(text);
  }
  return secrets;
}
