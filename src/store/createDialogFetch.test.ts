/*
 * Checks both reasons for which `createDialogFetch` drops an answer, with two questions open at
 * once and their answers given in a chosen order. `setVehicleID` merely serves as a field to look
 * at.
 */
import { setVehicleID } from './profile/profileSlice';
import { login } from './auth/authSlice';
import { createDialogFetch } from './createDialogFetch';
import { logoutAndClearStore } from './logoutAndClearStore';
import { startStore } from './testing/startStore';

/** Asks twice and gives the answers by hand. */
function startTwice() {
  const store = startStore();
  // Without a signed-in customer every answer would be dropped.
  store.dispatch(login({ accessToken: 'token' }));
  const give: ((answer: string) => void)[] = [];
  const fetchDialog = createDialogFetch(
    'test/fetch',
    () => new Promise<string>((resolve) => give.push(resolve)),
    setVehicleID,
  );
  // Both questions are asked before either is answered, so `give[0]` belongs to turn 1 and
  // `give[1]` to turn 2.
  const ends = [store.dispatch(fetchDialog()), store.dispatch(fetchDialog())];
  const answer = async (question: number, text: string) => {
    give[question](text);
    await ends[question];
    return store.getState().profile.vehicleID;
  };
  return { store, answer };
}

test('an answer that was overtaken by a newer one is dropped', async () => {
  const { answer } = startTwice();
  expect(await answer(1, 'new')).toBe('new');
  // Turn 1 is below the last kept turn, 2, so the stored value stays.
  expect(await answer(0, 'old')).toBe('new');
});

test('an answer for somebody who has signed out is dropped', async () => {
  const { store, answer } = startTwice();
  expect(await answer(0, 'first')).toBe('first');
  store.dispatch(logoutAndClearStore());
  // Turn 2 is not below 1, so its age would not stop it; the sign-out does. It has also cleared
  // `'first'`.
  expect(await answer(1, 'second')).toBe('');
});
