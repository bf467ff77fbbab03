/*
 * Opens the two screens that offer subscription lengths, each with canned backend answers and a
 * prepared order, and checks which month cards can be pressed. The first table covers what closes
 * a length: the tariff, a running rent and the stock. The second presses a card of the pre-order
 * screen and follows the choice into both the next route and the order in the store.
 */
import { screen, waitFor } from '@testing-library/react';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setOrderPriorityRent, setOrderTypeOrder } from '@/store/order/orderSlice';
import { store } from '@/store/store';

/**
 * The price carries the length, so that a card can be found by its price alone: 12 months cost
 * 40012, 6 cost 40006.
 */
const period = (duration: number, more = {}) => ({
  pricePeriod: { duration },
  min_price: 40000 + duration,
  priceType: 'FULL',
  plan: 'plan',
  fleet: 'fleet',
  availability: 1,
  availability_preorder: 1,
  ...more,
});

type Given = { typeOrder: string; rent?: object; priority?: boolean; periods?: object[] };

/**
 * Without `periods` the lengths arrive as 12, 1, 6, 3. The tables expect them ascending, so they
 * check the sorting as well.
 */
async function openPeriods(route: 'RentModelPeriodList' | 'PeriodListPreOrder', given: Given) {
  await renderScreen(route, {
    answers: {
      'vehicle/modelEngColorPeriod': given.periods ?? [12, 1, 6, 3].map((months) => period(months)),
      'driving/getActiveDrivings': given.rent ? [given.rent] : [],
    },
    actions: [
      login({ accessToken: 'token' }),
      setOrderTypeOrder(given.typeOrder),
      setOrderPriorityRent(given.priority ?? false),
    ],
  });
  // This waits for at least one card, pressable or not. An empty result therefore means that all
  // the cards were closed, not that the page was still loading.
  const cards = await screen.findAllByRole('button', { name: /\d+ ?months?/ });
  const open = cards.filter((card) => !card.hasAttribute('disabled') && card.ariaDisabled !== 'true');
  return open.map(({ textContent }) => parseInt(textContent ?? '', 10));
}

beforeEach(() => hideScreens(['RentModelPeriodList', 'PeriodListPreOrder']));

const vavova = { type_order: 'freedom_vavova' };
const freedom = { type_order: 'freedom' };

test.each<['RentModelPeriodList' | 'PeriodListPreOrder', string, Given, number[]]>([
  ['RentModelPeriodList', 'the lengths on offer', { typeOrder: 'freedom_vavova' }, [1, 12]],
  ['RentModelPeriodList', 'half a year too', { typeOrder: 'vozodered' }, [1, 6, 12]],
  ['RentModelPeriodList', 'nothing beside an own rent', { typeOrder: 'freedom_vavova', rent: vavova }, []],
  [
    'RentModelPeriodList',
    'as always beside the rent of somebody else',
    { typeOrder: 'freedom_vavova', rent: { ...vavova, isAdditionalDriver: true } },
    [1, 12],
  ],
  [
    'RentModelPeriodList',
    'as always beside another tariff',
    { typeOrder: 'freedom_vavova', rent: freedom },
    [1, 12],
  ],
  ['PeriodListPreOrder', 'every length', { typeOrder: 'freedom' }, [1, 3, 6, 12]],
  ['PeriodListPreOrder', 'nothing beside a rent', { typeOrder: 'freedom', rent: freedom }, []],
  [
    'PeriodListPreOrder',
    'every length for the time after the rent',
    { typeOrder: 'freedom', rent: freedom, priority: true },
    [1, 3, 6, 12],
  ],
  [
    'PeriodListPreOrder',
    'nothing that cannot be ordered',
    {
      typeOrder: 'freedom',
      periods: [period(1, { availability_preorder: 0 }), period(6, { availability: 0 })],
    },
    [6],
  ],
])('%s offers %s', async (route, _case, given, months) => {
  expect(await openPeriods(route, given)).toEqual(months);
});

test.each([
  [12, 'TariffListPreOrder'],
  [6, 'CalendarPreOrder'],
])('a pre-order for %i months goes on with its price', async (months, route) => {
  await openPeriods('PeriodListPreOrder', { typeOrder: 'freedom' });
  // For 6 months the pattern is "40\s006". `\s` also matches a space that never breaks.
  await press(new RegExp(`40\\s0${String(months).padStart(2, '0')}`));
  const chosen = { price: 40000 + months, period: months };
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: route,
      params: { ...chosen, fleet: 'fleet' },
    }),
  );
  // Route and order differ under `fleet`: the route has the period's own `fleet`, the order has
  // 'FULL', which the period above holds as `priceType`.
  expect(store.getState().order).toMatchObject({ ...chosen, fleet: 'FULL' });
});
