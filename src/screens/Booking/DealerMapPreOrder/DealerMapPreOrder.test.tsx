/*
 * Chooses a dealership on the preorder map and checks where the customer ends up. The state of the
 * order in the store selects the path: a first rent goes to the options or to the choice of a
 * benefit, a following one is booked at once. Each case dispatches its own actions and reads the
 * outcome from the route, the store or the requests sent.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { PromotionBenefit } from '@/api/promotions';
import { refusal } from '@/api/testing/refusal';
import { setClock } from '@/base/testing/setClock';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import {
  setOrderColor,
  setOrderEngine,
  setOrderModel,
  setOrderPlan,
  setOrderPriorityRent,
  setOrderPriorityRentNoSession,
  setOrderTypeOrder,
} from '@/store/order/orderSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';
import { toast } from '@platform/toast';

/**
 * There are cars only under `vehicles_count_preorder`, the count by which the screen judges stock;
 * the ordinary count is 0.
 */
const dealership = {
  last_id: 1,
  enum: 'MSK',
  rus_name: 'Velmora',
  loc: { coordinates: [37.6, 55.75] },
  details: { vehicles_count: 0, vehicles_count_preorder: 2 },
};
const days: PromotionBenefit = { name: 'DAYS', count: 30 };
const mileage: PromotionBenefit = { name: 'MILEAGE', count: 5000 };
/**
 * A complete order with the right to a following rent. By itself it leads to a booking; with
 * `setOrderPriorityRentNoSession(true)` added it counts as a first rent.
 */
const nextRent = [
  setOrderPriorityRent(true),
  setOrderTypeOrder('freedom'),
  setOrderModel({ model_id: 'Dorna' }),
  setOrderEngine({ engine_id: 'comfort' }),
  setOrderColor({ color: 'Fiery Red' }),
  setOrderPlan({ priceType: 'LIGHT' }),
];

type Actions = NonNullable<Parameters<typeof renderScreen>[1]>['actions'] & object;

/**
 * Replaced so that nothing is really shown and the refusal can still be noticed.
 */
const showToast = jest.spyOn(toast, 'show').mockImplementation(() => undefined);
beforeEach(() => {
  // The clock stands before the chosen start of 10 March, whatever day the tests run on.
  setClock('2026-03-01T00:00Z');
  hideScreens(['DealerMapPreOrder']);
});

/**
 * Selects the dealership and confirms it. `booked` is the server's answer to the booking. The
 * result is a function, because the request may go out only after the clicks: call it once the
 * expected route is reached. It gives undefined if nothing was booked.
 */
async function choose(actions: Actions, booked: unknown = true) {
  const { sent } = await renderScreen('DealerMapPreOrder', {
    params: { selectedFrom: '2026-03-10' },
    answers: { 'freedom/getDealership': [dealership], 'vehicle/setPrebooked': booked },
    actions,
  });
  fireEvent.click(await screen.findByRole('button', { name: /km$/ }));
  fireEvent.click(await screen.findByRole('button', { name: 'Pick up here' }));
  return () => sent.find(({ method }) => method === 'vehicle/setPrebooked')?.params;
}
const expectRoute = (name: string) => waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(name));

test('a first rent goes on to the options', async () => {
  const getBooking = await choose([...nextRent, setOrderPriorityRentNoSession(true)]);
  await expectRoute('RentFreedomOptions');
  expect(getBooking()).toBeUndefined();
});

// A single benefit needs no question and lands in the order straight away. With two,
// `selectedBenefit` stays null until the customer has chosen on the next screen.
test.each<[string, PromotionBenefit[], string, PromotionBenefit | null]>([
  ['its only benefit goes with the order', [days], 'RentFreedomOptions', days],
  ['of several one is chosen', [days, mileage], 'YearPromotionBenefitSelection', null],
])('a faithful customer without a rent: %s', async (_case, benefits, route, selectedBenefit) => {
  const promotion = setFreedomYearPromotion({ type: 'FirstYearTogetherPromo', benefits });
  await choose([...nextRent, setOrderPriorityRentNoSession(true), promotion]);
  await expectRoute(route);
  expect(store.getState().order.selectedBenefit).toEqual(selectedBenefit);
});

// `Date.UTC` counts months from 0, so 2 is March. 21:00 UTC on the 9th is midnight on the 10th at
// UTC+3, and the request carries it in seconds, as a string.
test('the next rent is booked from midnight in the city', async () => {
  const getBooking = await choose(nextRent);
  await expectRoute('RentGoing');
  // 10 March, 00:00 in Moscow.
  expect(getBooking()).toMatchObject({ date_start: String(Date.UTC(2026, 2, 9, 21) / 1000) });
});

test('a refused booking leaves the customer where they can choose anew', async () => {
  await choose(nextRent, refusal(409, 'Taken'));
  // The toast has to come first: this route is open from the beginning, so checking it alone would
  // pass before the refusal arrived.
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  await expectRoute('DealerMapPreOrder');
});
