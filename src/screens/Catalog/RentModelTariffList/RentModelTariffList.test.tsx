/*
 * Checks where a chosen plan leads and what it leaves in the order, depending on the tariff, the
 * promotion and the start of a priority rent. openPlans prepares the store and the service's
 * answers and waits for the plan; the tests then press it and look at the route, the store or the
 * printed text.
 */
import { screen, waitFor } from '@testing-library/react';

import type { PromotionBenefit, YearPromotion } from '@/api/promotions';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { NBSP } from '@/base/NBSP';
import { phoneClock } from '@/base/phoneTime';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import {
  setOrderPriorityRent,
  setOrderPriorityRentStart,
  setOrderTypeOrder,
  setSelectedBenefit,
} from '@/store/order/orderSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

/**
 * A period of 6 months at 1500 km each, so the card has to show 9 000 km in total.
 */
const plan = { priceType: 'LIGHT', pricePeriodTypeSize: 6, priceMileage: 1500, min_price: 32900 };
/**
 * The count for LIGHT differs from the general one on purpose: only so can a test tell which of
 * them was printed.
 */
const mileage: PromotionBenefit = {
  name: 'MILEAGE',
  count: 5000,
  types: [{ type: 'LIGHT', count: 3000 }],
};
const days: PromotionBenefit = { name: 'DAYS', count: 30 };
/**
 * What a test passes in more is spread last and so overrides the default both: false.
 */
const promotion = (benefits: PromotionBenefit[], more: Partial<YearPromotion> = {}) =>
  ({ type: 'FirstYearTogetherPromo', benefits, both: false, ...more }) satisfies YearPromotion;

/**
 * found is the service's answer about the promotion, known is what the store holds beforehand.
 * Leaving out daysAhead means no priority rent.
 */
type Given = { typeOrder?: string; found?: unknown; known?: YearPromotion; daysAhead?: number };

/**
 * The start is daysAhead times 86 400 000 milliseconds from now, so 0.1 of a day is 2.4 hours. A
 * benefit is selected from the outset, so a test that expects null proves that the old one was
 * cleared.
 */
async function openPlans({ typeOrder = 'freedom', found = null, known, daysAhead }: Given) {
  const { sent } = await renderScreen('RentModelTariffList', {
    answers: { 'vehicle/modelEngColorPeriodPrice': [plan], 'client/promotion': found },
    actions: [
      login({ accessToken: 'token' }),
      setFreedomYearPromotion(known ?? null),
      setOrderTypeOrder(typeOrder),
      setOrderPriorityRent(daysAhead !== undefined),
      setOrderPriorityRentStart(phoneClock(Date.now() + (daysAhead ?? 0) * 86_400_000).toISOString()),
      setSelectedBenefit(days), // of an order that was given up
    ],
  });
  // Waits until the plan is on the screen, so no test presses too early. Text queries normalise
  // white space, so the plain spaces here match no-break ones too.
  await screen.findByText('9 000 km');
  return sent.map(({ method }) => method);
}

beforeEach(() => hideScreens(['RentModelTariffList']));

test.each<[string, Given, string, PromotionBenefit | null]>([
  ['without a promotion', {}, 'RentCalendarFreedom', null],
  ['its only benefit goes with the order', { found: promotion([mileage]) }, 'RentCalendarFreedom', mileage],
  [
    'benefits that come together need no choice',
    { found: promotion([mileage, days], { both: true }) },
    'RentCalendarFreedom',
    null,
  ],
  [
    'a choice comes before a priority rent',
    { found: promotion([mileage, days]), daysAhead: 6 },
    'YearPromotionBenefitSelection',
    null,
  ],
  ['a priority rent in time', { found: promotion([days]), daysAhead: 4.1 }, 'RentMapSelect', days],
  [
    'a priority rent, though the answer about its bonus was lost',
    { known: promotion([days]), found: loseConnection, daysAhead: 6 },
    'RentMapSelect',
    days,
  ],
  ['a priority rent too soon', { found: promotion([days]), daysAhead: 3.9 }, 'RentCalendarFreedom', days],
  [
    'the benefits of another tariff',
    { typeOrder: 'vozodered', known: promotion([mileage, days]) },
    'RentCalendarFreedom',
    null,
  ],
])('the chosen plan leads on: %s', async (_case, given, route, selectedBenefit) => {
  await openPlans(given);
  await press(/Monthly payment/);
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(route));
  expect(store.getState().order).toMatchObject({
    period: 6,
    plan,
    price: 32900,
    fleet: given.typeOrder ?? 'freedom',
    selectedBenefit,
  });
});

// The plan is of type LIGHT, so 3 000 must appear and not the general 5 000. textContent is raw,
// unlike the text queries, so the no-break spaces have to be spelled out.
test('a plan names its own bonus kilometres', async () => {
  await openPlans({ found: promotion([mileage, days]) });
  const card = await screen.findByRole('button', { name: /Bonus/ });
  expect(card.textContent).toContain(`additional 3${NBSP}000${NBSP}km or 30${NBSP}days of subscription`);
});

// Unlike a lost connection, a refusal with status 500 must void the promotion that the store
// already held: no choice of benefits comes up, and the bonus line is gone.
test('benefits that the service refuses are promised no longer', async () => {
  await openPlans({ known: promotion([mileage, days]), found: refusal(500, 'Broken') });
  await press(/Monthly payment/);
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentCalendarFreedom'));
  expect(screen.queryByText(/Bonus/)).toBeNull();
});
