/*
 * Drives the choice of a new last month through the rendered screen: pressing a month, seeing the
 * total, and going on to the terms with the right period and price. The other tests let the
 * service refuse, and follow the button that leads to what has to be paid first.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setVehicleID } from '@/store/profile/profileSlice';

/**
 * Without bills of its own, a test has a customer with no ended rent to pay for.
 */
const open = (answer: unknown, bills: object[] = []) =>
  renderScreen('ExtendSubscribe', {
    answers: { 'prolongation/prolongateInfo': answer, 'completion/getEndSessionDebt': bills },
    actions: [login({ accessToken: 'token' }), setVehicleID(7)],
  });
const month = (start: string, end: string, status: string) => ({
  date_start: `2026-${start}-10T10:00:00.000Z`,
  date_end: `2026-${end}-10T10:00:00.000Z`,
  status,
  price: 300,
});

beforeEach(() => hideScreens(['ExtendSubscribe']));

test('a later month leads to the terms, a second press on it takes it back', async () => {
  await open({
    freedomItems: [month('03', '04', 'PAYED'), month('04', '05', 'POSSIBLE'), month('05', '06', 'POSSIBLE')],
    freedomPrices: [{ period: [1, 6], price: 250 }],
    countryItems: [],
    countryPrices: [],
  });
  // The third month, two after the only paid one.
  const june = await screen.findByRole('radio', { name: /May - Jun/ });
  await userEvent.click(june);
  // One paid month at 300 and two added ones at 250, as a length of 3 falls into the band from 1
  // to 6.
  expect(screen.getByText(/^800/)).toBeTruthy();
  await userEvent.click(june);
  expect(screen.getByRole('button', { name: 'Extend' })).toHaveProperty('disabled', true);

  // The second press has cleared the choice, so the month must be pressed once more.
  await userEvent.click(june);
  await userEvent.click(screen.getByRole('button', { name: 'Extend' }));
  // The period is 2 for a subscription of 3 months, and the price holds only the added ones: 2 *
  // 250 = 500.
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'ExtendSubscribeWebview',
      params: { tariff: 'freedom', period: 2, price: 500 },
    }),
  );
});

// The refusal is the same in both cases: the list of bills alone decides which button is offered.
test.each([
  ['debts', [], 'Go to the fines', 'FineList'],
  ['the bill of an ended rent', [{ type: 'END_COUNTRY', session_id: 'former' }], 'Pay', 'BillLogicCountry'],
])('%s can be paid first', async (_case, bills, button, route) => {
  await open({ code: 400, message: 'There are debts' }, bills);
  await userEvent.click(await screen.findByRole('button', { name: button }));
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
});
