/*
 * Checks what outlives a restart by running the store over its storages, where localStorage shows
 * the plain record and sessionStorage the secure entries. A restart is another start() in the same
 * test, which builds a fresh store from what the last one left. In between, a test dispatches,
 * waits with settle() for the writing, and damages the storages or makes single steps hang or
 * fail. Where the fault should be over by the next start, its mocks are lifted first.
 */
import { waitFor } from '@testing-library/react';

import { matchesPinDigest } from '@packages/pin';
import { sleep } from '@packages/ui-kit/sleep';
import { keyValueStorage } from '@platform/keyValueStorage';
import { secureStorage } from '@platform/secureStorage';

import { authInitialState, login, setPinCode } from '../auth/authSlice';
import { configureStoreWithPersist } from '../configureStoreWithPersist';
import { setUserLanguage } from '../locale/localeSlice';
import { logoutAndClearStore } from '../logoutAndClearStore';
import { setOnboardingViewed } from '../persistAppState/persistAppStateSlice';
import { setUserCity, setUserTimezone, setVehicleID } from '../profile/profileSlice';

/**
 * Both secrets contain the word "old", so one search of the plain record finds either of them.
 */
const oldTokens = { accessToken: 'old', refreshToken: 'old refresh', expiresAt: 1 };
const full = new Error('No space is left.');
const pin = { salt: 'salt', digest: 'digest', N: 1, r: 1, p: 1 };
const newTokens = { accessToken: 'new', refreshToken: 'new refresh', expiresAt: 2 };

/** Runs the application up to its first view. */
async function start() {
  const { store, persistStore } = configureStoreWithPersist();
  // The flag turns true just before the stored state is dispatched, in the same synchronous run,
  // so whoever sees it here also sees the restored state.
  await waitFor(() => expect(persistStore.isRestored()).toBe(true));
  return store;
}

/** Everything that has been dispatched lies in the storages. */
const settle = () => sleep(5);

async function signIn() {
  const store = await start();
  store.dispatch(login(oldTokens));
  await settle();
  return store;
}

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
// Also lifts a mock that has to last through the final start of its test, such as the failing read
// of the secure storage.
afterEach(() => jest.restoreAllMocks());

test('the next start finds the customer signed in, and no secret in the plain record', async () => {
  await signIn();

  const { auth } = (await start()).getState();
  expect(auth).toEqual({
    ...authInitialState,
    token: 'old',
    refreshToken: 'old refresh',
    expiresAt: 1,
    isAuthorized: true,
  });
  expect(JSON.stringify(localStorage)).not.toContain('old');
});

test('a kill at any moment leaves the old tokens or the new ones, never a mixture', async () => {
  const endings = new Set<string | null>();
  // The second sign-in takes five steps: two new secrets, the record, two removals. The record is
  // the third, so 0 to 2 steps leave the old tokens and 3 or more the new ones.
  for (let stepsToLive = 0; stepsToLive < 12; stepsToLive += 1) {
    const store = await signIn();

    let stepsLeft = stepsToLive;
    for (const storage of [keyValueStorage, secureStorage]) {
      for (const step of ['write', 'remove'] as const) {
        const work = storage[step] as (...args: string[]) => Promise<void>;
        jest.spyOn(storage, step).mockImplementation((...args: string[]) => {
          stepsLeft -= 1;
          // A promise that never settles stands for the kill. A rejection would instead let the
          // storage run its handling of a failed write.
          return stepsLeft >= 0 ? work(...args) : new Promise(() => {});
        });
      }
    }
    store.dispatch(login(newTokens));
    await settle();
    jest.restoreAllMocks();

    const { token, refreshToken, expiresAt } = (await start()).getState().auth;
    expect([
      ['old', 'old refresh', 1],
      ['new', 'new refresh', 2],
    ]).toContainEqual([token, refreshToken, expiresAt]);
    endings.add(token);
  }
  // Guards against a test that proves nothing: both outcomes must occur, and the old one first.
  expect([...endings]).toEqual(['old', 'new']);
});

test('a kill never parts a city from its time zone', async () => {
  const store = await start();
  // Only the first write gets through. If the city were written alone, the time zone would hang in
  // the second and be missing after the restart.
  const write = keyValueStorage.write;
  jest
    .spyOn(keyValueStorage, 'write')
    .mockImplementationOnce(write)
    .mockReturnValue(new Promise(() => {}));
  store.dispatch(setUserCity('kazan'));
  store.dispatch(setUserTimezone(5));
  await settle();
  jest.restoreAllMocks();

  expect((await start()).getState().profile).toMatchObject({ userCity: 'kazan', userTimezone: 5 });
});

test.each([
  ['is cut off', () => localStorage.setItem('persistedData', '{"auth":{"isAuthorized":tr')],
  ['is no record', () => localStorage.setItem('persistedData', '"auth"')],
  ['is gone, as after a reinstall', () => localStorage.clear()],
  ['is there, but the secrets are gone', () => sessionStorage.clear()],
  [
    'is there, but the secure storage fails',
    () => jest.spyOn(secureStorage, 'read').mockRejectedValue('locked'),
  ],
])('nobody is signed in when the stored state %s', async (_how, damage) => {
  (await signIn()).dispatch(setVehicleID(7));
  await settle();
  damage();

  const { auth, profile } = (await start()).getState();
  // In the last two cases the record is still readable and holds vehicleID 7, so the empty id
  // shows that the profile is dropped along with the lost secrets.
  expect([auth, profile.vehicleID]).toEqual([authInitialState, '']);
});

test('secrets that a removed application left behind are deleted', async () => {
  await signIn();
  localStorage.clear();
  await start();
  // The store counts as restored before the leftovers are removed, so start() alone does not wait
  // for the deletion.
  await settle();

  expect(sessionStorage).toHaveLength(0);
});

test('the record of an older version keeps the customer signed in and the PIN, and gives up its secrets', async () => {
  const auth = {
    token: 'old',
    refreshToken: 'old refresh',
    expiresAt: 1,
    isAuthorized: true,
    pinCode: '7391',
  };
  const record = { auth, profile: { userCity: 'kazan', vehicleID: '7' } };
  localStorage.setItem('persistedData', JSON.stringify(record));

  // The first run converts the record, which has no secretEntries, and writes it back while
  // reading. The second must read the new form and not digest the PIN once more.
  for (const run of ['first', 'second']) {
    const { auth: restored, profile } = (await start()).getState();
    expect([run, restored.token, restored.refreshToken]).toEqual([run, 'old', 'old refresh']);
    expect(profile).toMatchObject({ userCity: 'kazan', vehicleID: 7 });
    expect(await matchesPinDigest('7391', restored.pinCode)).toBe(true);
    expect(profile.isEarlySubscriptionFinishInProgress).toBe(false); // a field that the record lacks
    expect(JSON.stringify(localStorage)).not.toMatch(/old|7391/);
    expect(JSON.stringify(sessionStorage)).not.toContain('7391');
  }
});

test('a sign-out outlives a restart, and so do the language and the seen onboarding', async () => {
  const store = await signIn();
  store.dispatch(setUserLanguage('ru'));
  store.dispatch(setOnboardingViewed());
  store.dispatch(setVehicleID(7));
  store.dispatch(logoutAndClearStore());
  await settle();

  const { auth, profile, locale, persistAppState } = (await start()).getState();
  expect([auth, profile.vehicleID]).toEqual([authInitialState, '']);
  expect([locale.lang, persistAppState.isOnboardingViewed]).toEqual(['ru', true]);
  expect(sessionStorage).toHaveLength(0);
});

test('a sign-out outlives a restart when the storage is full', async () => {
  const store = await signIn();
  store.dispatch(setVehicleID(7));
  await settle();
  // The old record stays and still names its entries, but those can be removed. The next start
  // then misses a named secret and signs nobody in.
  for (const step of ['write', 'remove'] as const) jest.spyOn(keyValueStorage, step).mockRejectedValue(full);
  store.dispatch(logoutAndClearStore());
  await settle();
  jest.restoreAllMocks();

  const { auth, profile } = (await start()).getState();
  expect([auth, profile.vehicleID]).toEqual([authInitialState, '']);
  expect(sessionStorage).toHaveLength(0);
});

test.each([
  ['a sign-out', logoutAndClearStore()],
  ['a first PIN', setPinCode(pin)],
])('on a full phone that can remove no secret, %s closes the account', async (_change, action) => {
  const store = await signIn();
  // Removing the record still works, and that is enough: without it the next start knows of no
  // entries, although the secrets themselves remain.
  jest.spyOn(keyValueStorage, 'write').mockRejectedValue(full);
  jest.spyOn(secureStorage, 'remove').mockRejectedValue(full);
  store.dispatch(action);
  await settle();
  jest.restoreAllMocks();
  expect((await start()).getState().auth.token).toBeNull();
});

test('a sign-in outlives a restart after secrets of which only the first could be removed', async () => {
  const store = await signIn();
  const { remove } = secureStorage;
  jest.spyOn(keyValueStorage, 'write').mockRejectedValue(full);
  // Removals begin in the order of the secret fields, so the token's entry goes while the refresh
  // token's stays.
  jest.spyOn(secureStorage, 'remove').mockImplementationOnce(remove).mockRejectedValueOnce(full);
  store.dispatch(setPinCode(pin));
  await settle();
  jest.restoreAllMocks();

  // Any change starts the next writing. After the failure no secret counts as stored, so the token
  // is written again too, though only the vehicle has changed.
  store.dispatch(setVehicleID(7));
  await settle();
  expect((await start()).getState().auth).toMatchObject({ token: 'old', pinCode: pin });
});

test('the account of before stays closed when neither its sign-out nor the next sign-in could be stored', async () => {
  const store = await signIn();
  for (const storage of [keyValueStorage, secureStorage])
    for (const step of ['write', 'remove'] as const) jest.spyOn(storage, step).mockRejectedValue(full);
  store.dispatch(logoutAndClearStore());
  await settle();
  jest.restoreAllMocks();

  // Removals work again, the record still cannot be written. The sign-in finds no secret counted
  // as stored, so its failure removes the old record, which would otherwise open the old account.
  jest.spyOn(keyValueStorage, 'write').mockRejectedValue(full);
  store.dispatch(login(newTokens));
  await settle();
  jest.restoreAllMocks();
  expect((await start()).getState().auth.token).toBeNull();
});

test('what changed while the state was being restored is kept', async () => {
  const before = await start();
  before.dispatch(setUserLanguage('ru'));
  await settle();

  const { store, persistStore } = configureStoreWithPersist();
  // Dispatched before the asynchronous reading can end. Restoring must leave the changed slice
  // alone, and the first writing must replace the stored "ru".
  store.dispatch(setUserLanguage('en'));
  await waitFor(() => expect(persistStore.isRestored()).toBe(true));
  await settle();
  expect((await start()).getState().locale.lang).toBe('en');
});
