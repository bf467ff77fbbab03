/*
 * Renders the screen with a scripted answer for its one request, then checks which car id was
 * sent, how often, and which dialog follows. openPage hands over a login and an order for model 7,
 * so a case without route params has a car to fall back on.
 */
import { act, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setOrderModel, setOrderTypeOrder } from '@/store/order/orderSlice';

const METHOD = 'client/notifyWhenVehicleAllow';
const car = { model: 'Vanto', model_id: 'Vanto', model_last_id: 9 } as never;

async function openPage(answer: unknown, params?: { car: never }) {
  const { sent } = await renderScreen('NotifyAboutCar', {
    params,
    answers: { [METHOD]: answer },
    actions: [
      login({ accessToken: 'token' }),
      setOrderModel({ model: 'Dorna', model_last_id: 7 }),
      setOrderTypeOrder('freedom'),
    ],
  });
  // Filters the sent requests anew at each call, so that those made after rendering are counted
  // too.
  return () => sent.filter(({ method }) => method === METHOD).map(({ params: given }) => given.modelId);
}

beforeEach(() => hideScreens(['NotifyAboutCar']));

// The ids differ, 9 in the params and 7 in the order, so the expected number tells which source
// was used.
test.each([
  ['that the page was opened with', { car }, 9],
  ['of the order', undefined, 7],
])('asks once for the car %s, however often one presses', async (_case, params, id) => {
  // Held back until both presses are done, so the second one meets a request that is still
  // running.
  const answer = Promise.withResolvers();
  const getAsked = await openPage(() => answer.promise, params);
  await press('Notify');
  await press('Notify');
  await waitFor(() => expect(getAsked()).toEqual([id]));

  await act(async () => answer.resolve({ success: true }));
  expect(await screen.findByText('Notification set')).toBeTruthy();
  // Counted again once the answer is in, in case the second press was only delayed.
  expect(getAsked()).toEqual([id]);
  await press('OK');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['HomeDrawer']));
});

// Null arrives without an error, yet must end in the same dialog as a refusal.
test.each([
  ['was refused', refusal(409, 'Not now')],
  ['got no answer', loseConnection],
  ['got an empty one', null],
])('a wish that %s is not taken for granted', async (_case, answer) => {
  await openPage(answer);
  await press('Notify');
  expect(await screen.findByText('Notification not set')).toBeTruthy();
});
