/*
 * Plays whole conversations between a customer and the PIN dialogs against the real store and
 * providers. A conversation is a list of steps, each a text to wait for and the buttons to press
 * then. At the end the dialog has to be gone, and the store has to hold what the customer chose:
 * the PIN's digest or none, and whether biometry was accepted.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { answerWith } from '@/api/testing/answerWith';
import { RootProviders } from '@/shell/RootProviders';
import { setModalOpened } from '@/store/appState/appStateSlice';
import { setAuthWithPinCodeDisable } from '@/store/auth/authSlice';
import { setUserLanguage } from '@/store/locale/localeSlice';
import { logoutAndClearStore } from '@/store/logoutAndClearStore';
import { store } from '@/store/store';
import { matchesPinDigest } from '@packages/pin';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';
import type { BiometryKind } from '@platform/biometry.types';

import { SetPinCodeModals } from './SetPinCodeModals';

/** What the customer reads, and what they press then. */
type Step = [text: string, ...presses: string[]];

const acceptOffer: Step = ['Set PIN', 'OK'];
const refuseOffer: Step = ['Set PIN', 'Cancel'];
/**
 * Takes the names of buttons, so that a row can add "Back" after the digits.
 */
const create = (...presses: string[]): Step => ['Create a PIN to securely sign in to the app', ...presses];
const leave = create('Back');
/**
 * Spreading the string gives one press per digit: "1234" becomes "1", "2", "3", "4".
 */
const repeat = (pin: string): Step => ['Enter your PIN again', ...pin];
const goBack: Step = ['Enter your PIN again', 'Back'];
const closeAlert: Step = ['The entered passwords do not match, please try again', 'OK'];
const acceptFace: Step = ['Use Face ID/Touch ID', 'OK'];
const refuseFinger: Step = ['Use Touch ID', 'Cancel'];

/**
 * Waits for a step's text, but not between its presses. That is how "Back" can follow the fourth
 * digit while the first entry is still being kept.
 */
async function follow(steps: Step[]) {
  for (const [text, ...presses] of steps) {
    await screen.findByText(text);
    for (const name of presses) fireEvent.click(screen.getByRole('button', { name }));
  }
}

/** The first sign-in of a customer whose phone knows this biometry. */
function signIn(kind: BiometryKind | null, isSwitchedOff: boolean) {
  if (kind) phone.biometry.answer(kind, true);
  answerWith({});
  // Comes before the other dispatches, which set up the language, the switch and the open dialog
  // on a cleared store.
  store.dispatch(logoutAndClearStore());
  store.dispatch(setUserLanguage('en'));
  if (isSwitchedOff) store.dispatch(setAuthWithPinCodeDisable()); // by a second press of the PIN's switch
  store.dispatch(setModalOpened('PIN_CODE'));
  render(
    <RootProviders>
      <LayerHost>
        <SetPinCodeModals modalName="PIN_CODE" />
      </LayerHost>
    </RootProviders>,
  );
}

// The fake phone outlives a test, and its biometry would otherwise be offered to the next
// customer.
afterEach(() => phone.biometry.remove());

// The last column is the PIN that should be kept at the end, null for none. In "wants another PIN"
// it is "5678", as going back has to drop "1234".
test.each<[string, BiometryKind | null, Step[], pin: string | null]>([
  ['refuses a PIN', null, [refuseOffer], null],
  ['leaves before the first entry', null, [acceptOffer, leave], null],
  ['leaves while the first entry is being kept', null, [acceptOffer, create(...'1234', 'Back')], null],
  ['leaves after the first entry', null, [acceptOffer, create(...'1234'), goBack, leave], null],
  ['types the PIN twice', null, [acceptOffer, create(...'1234'), repeat('1234')], '1234'],
  [
    'mistypes the second entry',
    null,
    [acceptOffer, create(...'1234'), repeat('1235'), closeAlert, repeat('1234')],
    '1234',
  ],
  [
    'wants another PIN',
    null,
    [acceptOffer, create(...'1234'), goBack, create(...'5678'), repeat('5678')],
    '5678',
  ],
  ['accepts biometry', 'FaceID', [acceptOffer, create(...'1234'), repeat('1234'), acceptFace], '1234'],
  ['refuses biometry', true, [acceptOffer, create(...'1234'), repeat('1234'), refuseFinger], '1234'],
])('a customer who %s', async (_does, kind, steps, pin) => {
  // Whoever ends with a PIN starts with it switched off, so the flow itself must have switched it
  // on.
  signIn(kind, pin !== null);
  await follow(steps);

  const isOver = { openedModal: null, pinCodeInit: null };
  // Keeping and storing a PIN take their time, so the end is waited for.
  await waitFor(() => expect(store.getState().appState).toMatchObject(isOver));
  const { auth } = store.getState();
  // `includes` compares by identity, which works because the row holds the very `acceptFace`
  // declared above.
  expect(auth).toMatchObject({
    isFirstTimeAuthWithPinCode: false,
    isAuthWithPinCodeEnable: pin !== null,
    isFaceIdAccepted: steps.includes(acceptFace),
  });
  // The store has only a digest, so the PIN can't be compared directly.
  expect(pin ? await matchesPinDigest(pin, auth.pinCode) : auth.pinCode === null).toBe(true);
});
