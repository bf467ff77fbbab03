/*
 * Follows an agreement to the terms through to its outcome, with the answers of the service set by
 * each test. Months are extended at once and end in the success dialog; days lead to the payment
 * first. The tests also cover lost answers, an order left unpaid, the return from the payment and
 * a customer who has moved to another screen. All of them go through agree, which opens the terms,
 * presses the button and hands back a way to read the calls that were sent.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import type { RouteParams } from '@/base/ScreenProps';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { contractAddress, showContract } from '@/shared/pages/testing/contractPage';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setOpenOrders, setVehicleID } from '@/store/profile/profileSlice';
import type { OpenOrder } from '@/store/profile/profileSlice';

const extension = 'prolongation/prolongateSession';
/**
 * Always twelve months, the first of them paid: monthsOf(9) is a subscription of 9 months with 3
 * more to be had.
 */
const monthsOf = (count: number) => ({
  freedomItems: Array.from({ length: 12 }, (_, month) => ({ status: month < count ? 'PAYED' : 'POSSIBLE' })),
});

/**
 * Ordered and paid dates are the same, so the rent counts as paid up to that day.
 */
function rentUntil(day: string) {
  const dates = { date_start: '2026-05-01T10:00:00.000Z', date_end: `${day}T10:00:00.000Z` };
  return { _id: 'rent', all_dates: dates, payed_dates: dates };
}
const order = { formUrl: 'http://pay', orderId: 1, url_succes: 'yes', url_error: 'no', timeout: 1 };

/**
 * Opens the terms from the calendar and agrees to them. What it returns filters the sent calls
 * when asked, so calls made later are found too.
 */
async function agree(
  params: RouteParams['ExtendSubscribeWebview'],
  answers: Record<string, unknown>,
  openOrders: OpenOrder[] = [],
) {
  // The calendar is rendered first, so that there is a screen below the terms to go back to.
  const { sent } = await renderScreen('RentExtendCalendarCountry', {
    answers: { 'prolongate-view': contractAddress, ...answers },
    actions: [login({ accessToken: 'token' }), setVehicleID(7), setOpenOrders(openOrders)],
  });
  // The params come last and may replace the day until which the rent is paid.
  act(() => NavigationService.navigate('ExtendSubscribeWebview', { paidUntil: '2026-05-10', ...params }));
  await showContract();
  // A double click, so that a test which expects a single call also shows that a hasty second
  // press orders nothing more.
  await userEvent.dblClick(screen.getByRole('button', { name: 'AGREE' }));
  return (name: string) => sent.filter(({ method }) => method === name).map(({ params: fields }) => fields);
}

const expectRoute = (name: string, params?: object) =>
  waitFor(() => expect(_navigator.getCurrentRoute()).toMatchObject(params ? { name, params } : { name }));
beforeEach(() => hideScreens(['ExtendSubscribeWebview']));

// When the service answers, success shows even though prolongateInfo still tells of 6 months. With
// the answer lost it tells of 9, the length that period 8 stands for.
test.each([
  ['answers', { status: 'ok' }, 6],
  ['has done it, but its answer is lost', loseConnection, 9],
])('a subscription gets longer once: the service %s', async (_case, answer, months) => {
  const getSent = await agree(
    { tariff: 'freedom', period: 8, price: 98_700 },
    {
      [extension]: answer,
      'prolongation/prolongateInfo': monthsOf(months),
      'driving/getDriving': rentUntil('2026-05-10'),
    },
  );
  expect(await screen.findByText('9 months')).toBeTruthy();
  expect(screen.getByText('98 700 ₽')).toBeTruthy();
  expect(screen.getByText('Paid month by month')).toBeTruthy();
  expect(screen.getByText('Subscription till 10 May 2026')).toBeTruthy();
  // The address of the terms takes its fields as strings, the extension below as numbers.
  expect(getSent('prolongate-view')).toEqual([expect.objectContaining({ vehicle_id: '7', period: '8' })]);
  expect(getSent(extension)).toEqual([{ method: extension, vehicle_id: 7, period: 8 }]);
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
  await expectRoute('RentGoing');
  expect(NavigationService.getState()?.routes).toHaveLength(1); // no way back to the terms
});

// The answer is lost again, but 8 months are one fewer than the 9 asked for, so nothing speaks for
// a success.
test('a failed extension is no success', async () => {
  await agree(
    { tariff: 'freedom', period: 8 },
    { [extension]: loseConnection, 'prolongation/prolongateInfo': monthsOf(8) },
  );
  expect(await screen.findByText(/^No answer came/)).toBeTruthy();
  expect(screen.queryByText('Subscription extended')).toBeNull();
});

// Agreeing to days brings an order, and the screen passes it on to the payment unchanged.
test('further days are paid first', async () => {
  const getSent = await agree(
    { tariff: 'country', dateEnd: '2026-05-11', price: 2500 },
    { [extension]: order, 'driving/getDriving': rentUntil('2026-05-10') },
  );
  expect(screen.getByText('11 May 2026')).toBeTruthy();
  expect(screen.getByText('2 500 ₽')).toBeTruthy();
  await expectRoute('PaymentNew', { order, typeOfPay: 1 });
  // The terms are asked for with a time of day, the extension itself with the day alone.
  expect(getSent('prolongate-view')).toEqual([expect.objectContaining({ date_end: '2026-05-11T10:00' })]);
  expect(getSent(extension)).toEqual([{ method: extension, vehicle_id: 7, date_end: '2026-05-11' }]);
});

// In the first case the rent still ends on the 10th, so the open order is in doubt and the
// customer has to insist. In the second it ends on the 12th, the day of that order: the way leads
// back to the calendar and no new call is sent.
test.each([
  ['may still be paid, and is left alone', '2026-05-10', ['Pay anyway'], 'PaymentNew', 1],
  ['has been paid, and so the price is another', '2026-05-12', [], 'RentExtendCalendarCountry', 0],
])(
  'whoever has just ordered other days does not pay at once: that order %s',
  async (_case, end, answers, route, orders) => {
    // The order left open is for the 12th, while the customer now wants the 14th.
    const call = JSON.stringify([{ method: extension, vehicle_id: 7, date_end: '2026-05-12' }]);
    const getSent = await agree(
      { tariff: 'country', dateEnd: '2026-05-14' },
      { [extension]: order, 'driving/getDriving': rentUntil(end) },
      [{ id: 'http://left', call, answer: order, time: Date.now() }],
    );
    for (const name of answers) await userEvent.click(await screen.findByRole('button', { name }));
    await expectRoute(route);
    expect(getSent(extension)).toHaveLength(orders);
  },
);

// The order was for the 11th. A rent that ends then brings the success, one that still ends on the
// 10th leaves the terms open to agree to, and a lost answer is told as such.
test.each([
  ['have been paid', () => rentUntil('2026-05-11'), /^Subscription till 11 May 2026/],
  ['have not been paid', () => rentUntil('2026-05-10'), 'AGREE'],
  ['may have been paid', loseConnection, /^No answer came/],
])('who comes back from the payment learns that the days %s', async (_case, look, words) => {
  // A variable behind the answer, because the rent must look unpaid while ordering and may look
  // different after the return.
  let getRent: () => unknown = () => rentUntil('2026-05-10');
  await agree(
    { tariff: 'country', dateEnd: '2026-05-11' },
    { [extension]: order, 'driving/getDriving': () => getRent() },
  );
  await expectRoute('PaymentNew');
  getRent = look;
  // Going back to the terms is what starts the new look at the rent.
  act(() => NavigationService.goBack());
  expect(await screen.findByText(words)).toBeTruthy();
});

// One case for each tariff: days would open the payment, months the success dialog.
test.each([
  ['the payment', { tariff: 'country', dateEnd: '2026-05-11' }, order],
  ['the good news', { tariff: 'freedom', period: 8 }, { status: 'ok' }],
])('who has gone elsewhere is not called away by %s', async (_case, params, answer) => {
  // The answer takes 300 ms, which leaves time to go to another screen before it comes.
  await agree(params, {
    [extension]: () => new Promise((resolve) => setTimeout(resolve, 300, answer)),
    'driving/getDriving': rentUntil('2026-05-10'),
  });
  act(() => NavigationService.navigate('SOS'));
  // Twice the delay of the answer, so that its effects would have shown by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  await expectRoute('SOS');
  expect(screen.queryByText('Subscription extended')).toBeNull();
});
