/*
 * Renders the catalogue screens for companies with fixed answers for each endpoint and checks what
 * the cards show, where a press leads and where the notice about a current rent goes. The tests
 * share one model, one engine, three colours and a login, and openColors opens the list of colours
 * with them. Results are read from the page, from the navigator and, for the car of a rent, from
 * the store.
 */
import { screen, waitFor } from '@testing-library/react';

import type { CatalogModel } from '@/api/catalog';
import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import { _navigator } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { store } from '@/store/store';

const model = { model: 'Dorna', model_id: 'Dorna' } as CatalogModel;
const engine: OrgEngine = { enum: 'start', engine: 100, price: 32900, availability: 3 };
const color = (hex: string, availability: number): OrgColor => ({
  hex,
  price: 32900,
  availability,
  availability_preorder: 0,
});
/**
 * White comes first but has no cars, so an unsorted list would fail the test of the order below.
 */
const colors = [color('White', 0), color('Blue', 4), color('Green', 1)];
/**
 * A status is wrapped in an array, 'CREATED' becoming ['CREATED'], while null stays null because
 * && stops there.
 */
const rent = (status: string | null) => ({
  type_order: 'freedom_organization',
  vehicle_id: 7,
  status_session: status && [status],
});
const actions = [login({ accessToken: 'token' })];

/**
 * Without an argument there is no active rent, so only the tests about the notice pass one.
 */
const openColors = (rents: object[] = []) =>
  renderScreen('OrgModelColorList', {
    params: { model, engine },
    answers: { 'freedom/getModelColors': colors, 'driving/getActiveDrivings': rents },
    actions,
  });

beforeEach(() =>
  hideScreens(['OrgCatalogue', 'OrgModelFuelList', 'OrgModelColorList', 'OrgModelTariffList']),
);

test('of a model without free cars companies can only be told: they order none ahead', async () => {
  await renderScreen('OrgCatalogue', {
    answers: {
      'freedom/getModels': [{ ...model, min_price: 32900, availability: 0, availability_preorder: 22 }],
    },
    actions,
  });
  const card = await screen.findByRole('button', { name: /month/ });
  // The card has to end in Notify although 22 cars could be ordered ahead.
  expect(card.textContent).toMatch(/Notify$/);
});

test('companies see free colours first, and can ask for the others', async () => {
  await openColors();
  const cards = await screen.findAllByRole('button', { name: /month/ });
  // Only the colour is taken from the text of each card, so prices and labels do not matter to
  // this check.
  expect(cards.map(({ textContent }) => /Blue|Green|White/.exec(textContent!)?.[0])).toEqual([
    'Blue',
    'Green',
    'White',
  ]);
  // A press on a colour without cars does not open the plans: Notify is a second step, and the
  // model, engine and colour have to arrive there as they were.
  await press(/White/);
  await press('Notify');
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'NotifyAboutCar',
      params: { car: model, engine, color: colors[0] },
    }),
  );
});

test.each([
  ['CREATED', 'RentStart'],
  ['WAIT_START', 'RentStart'],
  ['CHECKING', 'RentDamages'],
  ['STARTED', 'RentGoing'],
])('from a rent that is %s, the notice leads to %s', async (status, route) => {
  await openColors([rent(status)]);
  await press(/Blue/); // nobody is kept from going on
  // Waiting for the plans to open makes sure that going back returns to the colours, where the
  // notice is pressed.
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('OrgModelTariffList'));
  _navigator.goBack();
  (await screen.findByText('Return to my ride')).click();
  // The whole list of open routes is compared, so no screen of the catalogue may be left beneath
  // the rent.
  await waitFor(() => expect(getOpenRoutes()).toEqual([route]));
  // 7 is the vehicle_id that rent() gives, so the press must also have put the car of the rent
  // into the profile.
  expect(store.getState().profile.vehicleID).toBe(7);
});

// PROLONGED and a missing status lead to the same pair of routes, and not straight to a screen of
// the rent.
test.each([
  ['CREATED', ['RentStart']],
  ['PROLONGED', ['HomeDrawer', 'SwitchDrivingList']],
  [null, ['HomeDrawer', 'SwitchDrivingList']],
])('beside a rent that is %s no plan can be chosen, and the notice leads to it', async (status, routes) => {
  await renderScreen('OrgModelTariffList', {
    params: { model, engine, color: colors[1] },
    answers: {
      'freedom/getFreedomPrice': [{ plan: 'FULL', price: 32900, limit: 0, limit_price: 0 }],
      'driving/getActiveDrivings': [rent(status)],
    },
    actions,
  });
  // The notice is awaited before the plan is looked at: once it is there the rent has come, so the
  // disabled state is not read too early.
  const notice = await screen.findByText('Return to my ride');
  const plan = await screen.findByRole('button', { name: /Monthly payment/ });
  expect(plan.hasAttribute('disabled')).toBe(true);
  notice.click();
  await waitFor(() => expect(getOpenRoutes()).toEqual(routes));
});

test('trims that are still to come are shown and cannot be chosen', async () => {
  await renderScreen('OrgModelFuelList', {
    params: { model },
    answers: {
      'freedom/getModelEngines': [
        { ...engine, availability: '2' },
        { ...engine, enum: 'none', engine: 150, availability: 0 },
        { ...engine, enum: 'later', engine: 180, type: null, availability: undefined },
        { ...engine, enum: 'unknown', engine: null },
      ],
    },
    actions,
  });
  // Four trims go in and three cards come out: an availability of 0 drops the trim of 150, while
  // an undefined one keeps the trim of 180 but disables it. The text '2' counts as available.
  const cards = await screen.findAllByRole('button', { name: /month/ });
  // Three characters are enough to tell the cards apart: the power, or the start of 32900 as it is
  // printed, with a no-break space after the thousands.
  expect(cards.map((card) => [card.textContent?.slice(0, 3), card.hasAttribute('disabled')])).toEqual([
    ['100', false],
    ['180', true],
    ['32\u00A0', false], // its price, as nobody knows its power
  ]);
  expect(cards[1].textContent).toContain('Soon');
});
