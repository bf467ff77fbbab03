/*
 * Plays through the page of a cancelled booking with made-up answers of the service, both with a
 * fine and without. Each test opens the page through the shared helper, which also presses the
 * main button, so the checks start when settling is already under way. They then look at the words
 * on the page and at the current route. The answer about debts decides whether a fine counts as
 * paid, due or unknown.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import type { RouteParams } from '@/base/ScreenProps';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

const free = { sessionID: 'rent', refund: 30_000, fine: null, totalPrice: 30_000 };
/**
 * The sums fit together: 30000 less the fine of 1500 leaves 28500. With isDebt the page offers to
 * try later and asks for no reason.
 */
const late = { ...free, fine: '1500', totalPrice: '28500', isDebt: true };
const debts = 'completion/getEndSessionDebt';

async function open(params: RouteParams['SubscribeCancel'], answers: Record<string, unknown> = {}) {
  hideScreens(['SubscribeCancel']);
  await renderScreen('SubscribeCancel', {
    params,
    answers,
    actions: [login({ accessToken: 'token' })],
  });
  // The label depends on the fine, so finding the button also checks that the right one is shown.
  await userEvent.click(await screen.findByRole('button', { name: params.fine ? 'Pay' : 'OK' }));
}

// In the first case no fine is at stake, so a lost connection still ends as settled. In the second
// no order comes, and the empty list of debts holds nothing for this session, which counts as
// paid.
test.each([
  ['without a fine, though no answer comes', free, { 'payment/endSessionPayment': loseConnection }],
  ['whose fine is paid already', late, { 'payment/endSessionPayment': null, [debts]: [] }],
])('a cancellation %s is over', async (_case, params, answers) => {
  await open(params, answers);
  await userEvent.click(await screen.findByRole('button', { name: 'Excellent' }));
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).not.toBe('SubscribeCancel'));
});

// A debt with the same session_id proves the fine unpaid; a lost connection proves nothing. Both
// must end in the same message, never in the dialog of success.
test.each([
  ['the service still wants it', { [debts]: [{ type: 'DEBT_CANCEL_RENT', session_id: 'rent' }] }],
  ['nobody knows', { [debts]: loseConnection }],
])('a fine without a payment page stays due when %s, and keeps nobody here', async (_case, answers) => {
  await open(late, { 'payment/endSessionPayment': loseConnection, ...answers });
  expect(await screen.findByText(/payment page for the fine didn’t open/)).toBeTruthy();
  expect(screen.queryByText('Subscription canceled')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'Try later' }));
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).not.toBe('SubscribeCancel'));
});

// An empty list settles the fine, a debt of this session brings the button to pay back, and a lost
// answer leaves the matter open.
test.each([
  ['is paid', [], 'The fine is paid'],
  ['is not paid', [{ type: 'DEBT_CANCEL_RENT', session_id: 'rent' }], 'Pay'],
  ['may be paid', loseConnection, /^Your subscription is canceled. No answer came/],
])('who comes back from the payment learns that the fine %s', async (_case, answer, words) => {
  const order = { formUrl: 'http://pay', orderId: 1, url_succes: 'yes', url_error: 'no', timeout: 1 };
  await open(late, { 'payment/endSessionPayment': order, [debts]: answer });
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('PaymentNew'));
  // The payment was put on top of this page by a reset, so going back lands here and sets off the
  // new question about debts.
  act(() => _navigator.goBack());
  expect(await screen.findByText(words)).toBeTruthy();
});

test('whoever has paid nothing yet, such as a company, is promised nothing back', async () => {
  await open({ ...free, refund: 0, totalPrice: 0 });
  expect(screen.queryByText(/full amount/)).toBeNull();
  expect(screen.queryByText('0 ₽')).toBeNull();
});

test('who has gone elsewhere is not called away to the payment', async () => {
  const order = { formUrl: 'http://pay', orderId: 1, url_succes: 'yes', url_error: 'no', timeout: 1 };
  // The order arrives after 300 ms, when the customer is already on another screen; the wait of
  // 600 ms below makes sure that it has come before the route is checked.
  await open(late, {
    'payment/endSessionPayment': () => new Promise((resolve) => setTimeout(resolve, 300, order)),
  });
  act(() => _navigator.navigate('SOS'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(_navigator.getCurrentRoute()?.name).toBe('SOS');
});
