/*
 * Drives the lock through rendered screens: presses go in by button name, and outcomes are read
 * from the open routes and the store. The customer gets a digest of the PIN and a profile answer,
 * then meets the lock either as the first screen or from the profile, to confirm a change there.
 * The phone's biometry answer is set before rendering, since the lock asks for a face as soon as
 * it appears.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login, setFaceIdOn, setPinCode } from '@/store/auth/authSlice';
import { store } from '@/store/store';
import { createPinDigest } from '@packages/pin';
import { biometry } from '@platform/biometry';

/**
 * Clicks in the given order. getByRole throws when a name is missing or ambiguous, so a press also
 * proves that its button is on the screen.
 */
const press = (...names: string[]) =>
  names.forEach((name) => fireEvent.click(screen.getByRole('button', { name })));

/** A signed-in customer with the PIN 1234, whose registration is not complete. */
async function getCustomer() {
  return {
    actions: [login({ accessToken: 'token' }), setPinCode(await createPinDigest('1234'))],
    answers: { 'client/profile': { status: 1 } },
  };
}

async function startLocked({ withFace = false } = {}) {
  const { actions, answers } = await getCustomer();
  await renderScreen('PinCodeScreen', { answers, actions: withFace ? [...actions, setFaceIdOn()] : actions });
}

/** The profile sends the customer here to confirm who they are. */
async function openFromProfile(screenToBack: string) {
  await renderScreen('Profile', await getCustomer());
  // Navigation starts outside a React event here, so act applies its updates before the title is
  // looked for.
  act(() => NavigationService.navigate('PinCodeScreen', { isConfirmPin: true, screenToBack }));
  await screen.findByText('Enter PIN');
}

afterEach(() => {
  // The phone's answer and the spies outlive a test; left in place, they would decide the next
  // one.
  phone.biometry.remove();
  jest.restoreAllMocks();
});

test('only the right PIN lets the customer on', async () => {
  await startLocked();
  // Differs from 1234 in the last digit only.
  press('1', '2', '3', '5');
  expect(await screen.findByText('Wrong password, please try again')).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['PinCodeScreen']);

  // OK closes the error first. Delete then takes away the 4, so 1, 2, 4, Delete, 3, 4 ends as
  // 1234.
  press('OK', '1', '2', '4', 'Delete', '3', '4');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['KYCPassport']));
});

test('a recognised face unlocks without a press', async () => {
  phone.biometry.answer('FaceID', true);
  await startLocked({ withFace: true });
  await waitFor(() => expect(getOpenRoutes()).toEqual(['KYCPassport']));
});

test('after a refusal the face is asked for again only on demand', async () => {
  const authenticate = jest.spyOn(biometry, 'authenticate');
  phone.biometry.answer('FaceID', false);
  await startLocked({ withFace: true });
  await screen.findByRole('button', { name: 'Face ID' });
  // Typing renders the pad again; the count of 1 below shows that rendering alone does not bring
  // the prompt back.
  press('1', 'Delete');
  expect(authenticate).toHaveBeenCalledTimes(1);
  expect(getOpenRoutes()).toEqual(['PinCodeScreen']);

  phone.biometry.answer('FaceID', true);
  press('Face ID');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['KYCPassport']));
});

test('who never accepted biometry is not asked', async () => {
  // The phone would recognise the face, so asking at all would unlock and change the route.
  phone.biometry.answer('FaceID', true);
  await startLocked();
  expect(await screen.findByText('Enter PIN')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Face ID' })).toBeNull();
  expect(getOpenRoutes()).toEqual(['PinCodeScreen']);
});

test('who forgot the PIN can sign out', async () => {
  await startLocked();
  // Cancel must leave the session as it was; the same dialog is then opened again to sign out.
  press('Forgot your PIN?', 'Cancel');
  expect(store.getState().auth.isAuthorized).toBe(true);

  press('Forgot your PIN?', 'Log out');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['HomeDrawer']));
  expect(store.getState().auth).toMatchObject({ token: null, pinCode: null });
});

test("the profile's switch turns the lock off and forgets the PIN", async () => {
  await openFromProfile('Profile');
  press('1', '2', '3', '4');
  // The profile alone in the list means that the lock has left the stack, not that it lies under
  // the profile.
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Profile']));
  expect(store.getState().auth).toMatchObject({ isAuthWithPinCodeEnable: false, pinCode: null });
});

test('the old PIN leads to a new one', async () => {
  await openFromProfile('CreatePinScreen');
  press('1', '2', '3', '4');
  // The lock only steps back; the step left in the store is what starts the new PIN.
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Profile']));
  expect(store.getState().appState.pinCodeInit?.step).toBe('create');
});

test('what was typed is forgotten when another screen covers the lock', async () => {
  await startLocked();
  press('1', '2', '3');
  act(() => NavigationService.navigate('SOS'));
  act(() => NavigationService.goBack());
  // Had 1, 2, 3 been kept, the 4 would complete 1234 and unlock. A new lock reads 4123 instead and
  // refuses it.
  press('4', '1', '2', '3');
  expect(await screen.findByText('Wrong password, please try again')).toBeTruthy();
});
