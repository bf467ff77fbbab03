/*
 * Drives the card binding through its screens with faked answers, from the disclaimer to the route
 * where the customer ends up. The table covers what follows a bound card, and the last test fails
 * each request once and has the gateway refuse once.
 */
import { screen, waitFor } from '@testing-library/react';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

import { goTo, order } from '../testing/gateway';

const getRoute = () => _navigator.getCurrentRoute();

/**
 * The given answers are spread last, so a test can replace the good order with a failing one.
 */
const openBinding = (answers: object, params = {}) =>
  renderScreen('KYCCardValidation', {
    params,
    actions: [login({ accessToken: 'token' })],
    answers: { 'payment/bindUcs': order, ...answers },
  });

beforeEach(() => hideScreens(['KYCCardValidation']));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['who is being checked waits', { status: 2 }, {}, 'KYCWait'],
  ['who is registered goes home', { status: 4 }, {}, 'HomeDrawer'],
  [
    'who came from the list of cards returns to it',
    { status: 4 },
    { navigatedFromBindedCard: true },
    'CreditCardList',
  ],
])('with a new card, a customer %s', async (_case, profile, params, route) => {
  await openBinding({ 'client/profile': profile }, params);
  await press('Next');
  await goTo(order.url_succes);
  await waitFor(() => expect(getRoute()?.name).toBe(route));
});

test('every failure leaves a way to try again', async () => {
  // Each mock fails on its first call and answers well from then on, so one press of the button is
  // enough to recover.
  const answers = {
    'payment/bindUcs': jest.fn().mockReturnValueOnce({ code: 500, message: 'Broken' }).mockReturnValue(order),
    'client/profile': jest.fn().mockReturnValueOnce({ code: 500 }).mockReturnValue({ status: 2 }),
  };
  await openBinding(answers);
  await press('Next');
  await press('Try again');
  await goTo(order.url_error);
  expect(await screen.findByText('The payment failed')).toBeTruthy();
  await press('Try again');
  await goTo(order.url_succes);
  await press('Try again');
  await waitFor(() => expect(getRoute()?.name).toBe('KYCWait'));
  // The first order fails, the second is refused and the third is paid. The retry after the failed
  // profile must not bind again.
  expect(answers['payment/bindUcs']).toHaveBeenCalledTimes(3);
});
