/*
 * Runs the dialogs against the real store and checks how they follow one another. `renderDialogs`
 * takes the actions that fill the store, the backend's answers by method and, where it matters,
 * the screen to start on. The tests then press buttons, change the store or the screen, and let
 * fake time pass, since the next dialog opens after a delay.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import type { UserDocumentNotice } from '@/api/documents';
import { NavigationService } from '@/navigation/NavigationService';
import { additionalDriverInvitesActions } from '@/store/additionalDriverInvites/additionalDriverInvitesSlice';
import { additionalPeriodApplicationsActions } from '@/store/additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { store } from '@/store/store';
import { fetchUsersDocsExpirationOrDuplicates } from '@/store/userDocumentsModals/fetchUsersDocsExpirationOrDuplicates';
import { userDocumentsModalsActions } from '@/store/userDocumentsModals/userDocumentsModalsSlice';

import { renderDialogs } from './testing/renderDialogs';

const passport: UserDocumentNotice = {
  type: 'EXPIRED_PASSPORT',
  data: { title: { en: 'Your passport expires' }, body: { en: 'Send new photos.' } },
};
const licence: UserDocumentNotice = {
  type: 'EXPIRED_DLICENSE',
  data: { title: { en: 'Your licence expires' } },
};
const documents = userDocumentsModalsActions.setAll([passport, licence]);
const invite = additionalDriverInvitesActions.setAll([{ sessionId: 'session' }]);
const INVITATION = /Invitation to become/;

const LIST = 'nest-carvesta/users/docs/expiration-or-duplicates';
/**
 * Where a test gives no answer for this method, marking a notice as read fails.
 */
const MARK = 'nest-carvesta/users/docs/modal-set-read';

/** Long enough for several checks, each of which is drawn before the next. */
async function waitForChecks() {
  // Five steps of 600 ms, 3 seconds of fake time in all. A single long step would leave React no
  // chance to draw in between.
  for (let check = 0; check < 5; check++) await act(() => jest.advanceTimersByTimeAsync(600));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Once the passport is marked, the list is loaded again and holds the licence alone. That notice
// still goes before the invitation, which has waited since the start.
test('the next dialog opens when the customer is done with the first', async () => {
  const { sent } = await renderDialogs([documents, invite], { [LIST]: [licence], [MARK]: { status: 'ok' } });

  fireEvent.click(await screen.findByRole('button', { name: 'Clear' }));
  expect(await screen.findByText('Your licence expires')).toBeTruthy();
  expect(sent.find(({ method }) => method === MARK)?.params).toEqual({ type: 'EXPIRED_PASSPORT' });
  expect(screen.queryByText(INVITATION)).toBeNull();
});

test('a notice that cannot be marked as read lets the customer go on, until it is loaded again', async () => {
  await renderDialogs([userDocumentsModalsActions.setAll([passport])], { [LIST]: [passport] });

  fireEvent.click(await screen.findByRole('button', { name: 'Clear' }));
  // Time for a reopening to show itself: the backend still lists the notice, but the store has let
  // go of it.
  await waitForChecks();
  expect(screen.queryByRole('dialog')).toBeNull();

  await act(() => store.dispatch(fetchUsersDocsExpirationOrDuplicates()));
  expect(await screen.findByText('Your passport expires')).toBeTruthy();
});

test('nothing opens over the PIN lock, and everything behind it', async () => {
  await renderDialogs([documents], {}, 'PinCodeScreen');
  await waitForChecks();
  expect(screen.queryByRole('dialog')).toBeNull();

  // The notices have stayed in the store during the lock, so leaving the lock screen is enough to
  // bring the dialog up.
  act(() => NavigationService.resetRoot('SOS'));
  expect(await screen.findByText('Your passport expires')).toBeTruthy();

  act(() => NavigationService.resetRoot('PinCodeScreen'));
  // Zero milliseconds run just what is already due: an open dialog has to go as the lock comes,
  // not some time later.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a dialog whose reason has gone makes room for the next', async () => {
  await renderDialogs([documents, invite]);
  await screen.findByText('Your passport expires');

  // No button is pressed here. Emptying the list takes away the reason for the open dialog.
  act(() => void store.dispatch(userDocumentsModalsActions.setAll([])));
  expect(await screen.findByText(INVITATION)).toBeTruthy();
});

/**
 * React cannot draw an object as text, so this one throws during rendering.
 */
const oddDocument = { ...passport, data: { title: { en: {} as string } } };
/**
 * A number stands where the code expects a string.
 */
const oddInvite = { sessionId: 'session', tenant: { first_name: 7 as unknown as string } };

test.each([
  ['while its card is drawn', userDocumentsModalsActions.setAll([oddDocument])],
  ['before there is a card', additionalDriverInvitesActions.setAll([oddInvite])],
])('a record that fails %s costs no more than its own dialog', async (_when, oddRecord) => {
  jest.spyOn(console, 'error').mockImplementation(); // the toolkit repeats every failure there
  await renderDialogs([
    oddRecord,
    additionalPeriodApplicationsActions.setData({ title: { en: 'One more month' } }),
  ]);
  await waitForChecks();
  // Applications come after documents and invitations, so this text shows up only if the broken
  // dialog before it was put aside.
  expect(screen.getByText('One more month')).toBeTruthy();
});
