/*
 * Renders the Profile screen against prepared answers and drives it by button names and typed
 * text. The tests follow a refused change of e-mail, a sign-out without a network, the sheet that
 * the deletion opens for a given customer, and what is said when the answer to the deletion goes
 * wrong. openProfile signs the customer in and gives default answers; sent lists the requests for
 * the checks.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/session/logout';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';
import { sleep } from '@packages/ui-kit/sleep';

const customer = { firstName: 'Anna', phoneNumber: '+79000001234', email: 'old@mail.ru' };
const ticket = { status: 'CREATED', createdAt: '2026-03-10T09:00:00Z' };
const refused = { status: 'REJECTED', createdAt: '2026-03-09T09:00:00Z' };

/**
 * A test's own answers are spread last, so they replace the defaults of the same name.
 */
const openProfile = (answers: Record<string, unknown> = {}) =>
  renderScreen('Profile', {
    actions: [
      login({ accessToken: 'token' }),
      setUserProfileOrigin({ number: 79000001234, email: 'old@mail.ru' }),
    ],
    answers: { 'master-user/customer': customer, 'master-user/customer/tickets': [], ...answers },
  });

const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

test('a new e-mail counts only with the yes of the service', async () => {
  await openProfile({ 'client/changeEmail': refusal(400, 'taken') });
  const field = await screen.findByDisplayValue('old@mail.ru');
  await userEvent.clear(field);
  await userEvent.type(field, 'new@mail.ru');
  await press(/^Save/);
  expect(await screen.findByText(/could not save this/)).toBeTruthy();
  // The refused text and its save button both remain, so the customer can correct it or send it
  // again.
  expect(screen.getByDisplayValue('new@mail.ru')).toBeTruthy();
  expect(screen.getByRole('button', { name: /^Save/ })).toBeTruthy();
});

test('who signs out without a network is not led home once it is back', async () => {
  // The network is gone before the screen opens, so the tickets can't be loaded at first. They are
  // asked for again after the sign-out, and the 401 then meets a customer who is already on the
  // Phone screen.
  phone.network.offline();
  const { sent } = await openProfile({
    'master-user/customer/tickets': Response.json({ error: 'Access denied!' }, { status: 401 }),
  });
  await screen.findByText(/no internet/i);
  act(() => logout());
  act(() => NavigationService.navigate('Phone'));
  phone.network.online();
  await waitFor(() => expect(sent.map(({ method }) => method)).toContain('master-user/customer/tickets'), {
    timeout: 3000,
  });
  // The request is out, but its 401 may still be on the way. The pause gives an unwanted move home
  // the time to happen before the routes are read.
  await act(() => sleep(50));
  expect(getOpenRoutes()).toEqual(['HomeDrawer', 'Phone']);
});

// Each case gives the tickets, the obligations and a text of the expected sheet. In the second the
// older, refused ticket comes first in the list, yet the newer one has to count, and it also goes
// before the active session.
test.each([
  [
    'drives the car of another customer',
    [ticket],
    { additionalDriverData: [{ license: 'А123ВС799' }] },
    'А 123 ВС 799',
  ],
  ['has asked before', [refused, ticket], { activeSessions: true }, 'Created'],
  ['rents a car', [], { activeDrivings: true }, 'finish your subscription'],
  ['is free to leave', [], {}, 'Are you sure'],
])('who %s is told so', async (_case, tickets, obligations, text) => {
  await openProfile({
    'master-user/customer/tickets': tickets,
    'master-user/customer/obligation-statuses': obligations,
  });
  await press(/^Delete my account/);
  const sheet = await screen.findByRole('dialog');
  // The sheet may hold non-breaking spaces, as between the parts of a plate; they become plain
  // ones so that the expected text matches.
  expect(sheet.textContent!.replaceAll('\u00A0', ' ')).toContain(text);
});

// A lost answer or a 408 counts as sent if a ticket is found afterwards. A lost answer without a
// ticket is a failure, and a 500 with a message shows that message.
test.each([
  ['is lost and the request arrived', loseConnection, [ticket], /Your request has been sent/],
  ['comes too late', () => new Response('', { status: 408 }), [ticket], /Your request has been sent/],
  ['is lost, as the request was', loseConnection, [], /Something went wrong/],
  ['says why it broke down', () => Response.json({ message: 'At night' }, { status: 500 }), [], 'At night'],
])('when the answer to the deletion %s', async (_case, answer, ticketsAfter, text) => {
  // Answered through a function, so the list can change during the test: empty while the sheet is
  // chosen, ticketsAfter once the deletion was requested.
  let tickets: object[] = [];
  const { sent } = await openProfile({
    'master-user/customer/tickets': () => tickets,
    'master-user/customer': ({ contactEmail }: { contactEmail?: string }) => {
      // One method name serves both reading the customer and asking for the deletion; only the
      // latter carries contactEmail, which the filter below relies on too.
      if (!contactEmail) return customer;
      // Set before the answer fails, as when the service has taken the request and only its reply
      // is lost.
      tickets = ticketsAfter;
      return answer();
    },
  });
  await press(/^Delete my account/);
  await press('Yes, I am sure');
  // The empty digits don't match 1234, the end of the customer's number, so this press must send
  // nothing: the check below allows a single request.
  await press('Confirm request'); // without the digits
  await userEvent.type(await screen.findByPlaceholderText('0000'), '1234');
  await press('Confirm request');
  expect(await screen.findByText(text)).toBeTruthy();
  const requests = sent.filter(({ params }) => 'contactEmail' in params);
  expect(requests).toEqual([
    { method: 'master-user/customer', params: { contactEmail: 'old@mail.ru', verificationCode: '1234' } },
  ]);
  // Another alert would wait behind this one.
  for (const button of screen.queryAllByRole('button', { name: 'OK' })) await userEvent.click(button);
});
