/*
 * Renders the selection with a prepared store, presses through it as a customer would, and checks
 * the route reached and the benefit stored. Each case differs only in the route params and the
 * priority flag.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { YearPromotion } from '@/api/promotions';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import {
  setOrderPlan,
  setOrderPriorityRent,
  setOrderPriorityRentStart,
  setOrderTypeOrder,
} from '@/store/order/orderSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

/**
 * The mileage benefit has two numbers, 1000 of its own and 2500 for the FULL plan, so the label
 * shows which one the screen took.
 */
const promotion: YearPromotion = {
  type: 'YearTogetherPromo',
  benefits: [
    { name: 'DAYS', count: 21 },
    { name: 'MILEAGE', count: 1000, types: [{ type: 'FULL', count: 2500 }] },
  ],
};

// The last two cases have the same params. Only the priority flag tells them apart, which proves
// that it outranks `hasPreOrder`.
test.each([
  ['the calendar', undefined, false, 'RentCalendarFreedom'],
  ['the options of a pre-booked car', { hasPreOrder: true }, false, 'RentFreedomOptions'],
  ['the dealerships of a priority rent', { hasPreOrder: true }, true, 'RentMapSelect'],
])('the last benefit that was pressed goes on to %s', async (_case, params, isPriority, route) => {
  hideScreens(['YearPromotionBenefitSelection']);
  await renderScreen('YearPromotionBenefitSelection', {
    params,
    actions: [
      setFreedomYearPromotion(promotion),
      setOrderTypeOrder('freedom'),
      setOrderPlan({ priceType: 'FULL' }),
      setOrderPriorityRent(isPriority),
      setOrderPriorityRentStart(new Date(Date.now() + 6 * 86_400_000).toISOString()),
    ],
  });
  // Nothing is chosen yet, so the button is disabled and the store has to keep its null.
  await press('Select');
  expect(store.getState().order.selectedBenefit).toBeNull();

  // The second press replaces the first. What is stored is the benefit as the promotion holds it,
  // with its count of 1000, not the 2 500 on the card.
  fireEvent.click(await screen.findByRole('radio', { name: '21 days' }));
  fireEvent.click(screen.getByRole('radio', { name: '2 500 km' }));
  await press('Select');
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
  expect(store.getState().order.selectedBenefit).toEqual(promotion.benefits[1]);
});
