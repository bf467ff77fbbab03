/*
 * Presses a colour on the rendered list, with server answers and store actions set for each case,
 * and checks where the customer ends up. pressColor does the common part; the tests then look at
 * the current route, the open routes, the dialogs, the store or the requests sent. The cases go
 * from what comes before any order, through debts and failed requests, to running rents and
 * pre-orders. The last group covers customers who are led away first and must come back to what
 * they pressed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { UserProfile } from '@/api/client';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import type { Continuation } from '@/base/Continuation';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { replacePhotoSteps } from '@/screens/KYC/upload/replacePhotoSteps';
import { openSession } from '@/screens/SignIn/Code/openSession';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import {
  setOrderEngine,
  setOrderModel,
  setOrderPreorderInfoNotified,
  setOrderPriorityRent,
  setOrderTypeOrder,
} from '@/store/order/orderSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { toast } from '@platform/toast';

const inStock = { color: 'Fiery Red', min_price: 46600, availability: 4, availability_preorder: 0 };
const onPreorder = { ...inStock, availability: 0, availability_preorder: 2 };
const registered = { status: 4, ucsinfo: [{}] } as Partial<UserProfile>;
const loyal = { type: 'FirstYearTogetherPromo', benefits: [] } as const;
const rentOf = (type_order: string, more = {}) => ({ type_order, vehicle_id: 7, ...more });
/**
 * The extra minute keeps the count of whole days from dropping while a test runs: inDays(6) is
 * still 6 full days away some seconds later.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000 + 60_000).toISOString();

/**
 * Answers for a customer with nothing in the way. A case overrides single methods by name, and may
 * give a function where the answer has to change between requests.
 */
const answers = {
  'master-user/customer': { isAccountRemoving: false },
  'vehicle/modelEngColors': [inStock],
  'driving/getActiveDrivings': [],
  'reservationSession/checkCreation': { result: true },
  'client/profile': registered,
};
const signedIn = [login({ accessToken: 'token' }), setUserProfileOrigin(registered)];

type Given = { typeOrder?: string; answers?: object; actions?: Parameters<typeof store.dispatch>[0][] };

/**
 * Chooses a trim, presses the colour and returns before the outcome, so callers have to wait for
 * it. Their answers are spread last and win over the defaults. Their actions replace signedIn as a
 * whole, so an empty list makes a guest.
 */
async function pressColor({ typeOrder = 'freedom', answers: more, actions = signedIn }: Given = {}) {
  const { sent } = await renderScreen('RentModelColorList', {
    answers: { ...answers, ...more },
    actions: [
      ...(actions as typeof signedIn),
      setOrderTypeOrder(typeOrder),
      setOrderModel({ model_id: 'Dorna' }),
      setOrderEngine({ engine_id: 'comfort' }),
    ],
  });
  const card = await screen.findByRole('button', { name: /Fiery red/i });
  // Null means that the answer about a removal is not there yet. A press before that would make
  // the outcome depend on which comes first.
  await waitFor(() => expect(store.getState().customerProfileReducer.isAccountRemoving).not.toBeNull());
  fireEvent.click(card);
  return { card, asked: () => sent.map(({ method }) => method) };
}

/**
 * toMatchObject ignores further params, such as the continuation handed to Phone.
 */
const expectRoute = (name: string, params: object = {}) =>
  waitFor(() => expect(_navigator.getCurrentRoute()).toMatchObject({ name, params }));

const showToast = jest.spyOn(toast, 'show').mockImplementation(() => undefined);
beforeEach(() => {
  hideScreens(['RentModelColorList', 'KYCSuccess']);
  showToast.mockClear();
});

const removed = { 'master-user/customer': { isAccountRemoving: true } };
const blocked = [login({ accessToken: 'token' }), setUserProfileOrigin({ ...registered, status: 0 })];

// The last column lists which of the two checks were requested, in order. The first three cases
// expect none, as they are settled before these requests; the card case asks about debts first and
// then for the profile.
test.each<[string, Given, string, object, string[]]>([
  ['a guest signs in', { actions: [] }, 'Phone', { needBack: true }, []],
  [
    'a leaving customer learns that first, even when blocked',
    { answers: removed, actions: blocked },
    'AccountDeletionNotice',
    {},
    [],
  ],
  ['a blocked one is told so', { actions: blocked }, 'KYCFail', {}, []],
  [
    'one without a card binds it',
    { answers: { 'client/profile': { status: 2, email: 'a@b.ru' } } },
    'KYCCardValidation',
    { email: 'a@b.ru' },
    ['reservationSession/checkCreation', 'client/profile'],
  ],
])('before any order, %s', async (_case, given, route, params, calls) => {
  const { asked } = await pressColor(given);
  await expectRoute(route, params);
  const checks = ['reservationSession/checkCreation', 'client/profile'];
  expect(asked().filter((method) => checks.includes(method))).toEqual(calls);
  // What was pressed is chosen, whatever comes first.
  expect(store.getState().order).toMatchObject({ color: inStock, price: 46600, fleet: 'freedom' });
});

test('debts stop an order before anything else is asked', async () => {
  const { asked } = await pressColor({ answers: { 'reservationSession/checkCreation': { result: false } } });
  expect(await screen.findByText('It seems that you have unpaid debts')).toBeTruthy();
  expect(asked()).not.toContain('client/profile');
});

test.each([
  ['reservationSession/checkCreation', refusal(500, 'Broken')],
  ['reservationSession/checkCreation', loseConnection],
  ['client/profile', refusal(500, 'Broken')],
])('a failed %s is no debt: the customer is told to try again, and can', async (method, failure) => {
  // tries++ gives 0 at the first request, which fails, and 1 at the second, which gets the usual
  // answer. So the second press shows that a failure leaves nothing behind that blocks the
  // customer.
  let tries = 0;
  const fail = () => (typeof failure === 'function' ? failure() : failure);
  const { card } = await pressColor({
    answers: { [method]: () => (tries++ ? answers[method as keyof typeof answers] : fail()) },
  });
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('It seems that you have unpaid debts')).toBeNull();
  expect(getOpenRoutes()).toEqual(['RentModelColorList']);

  fireEvent.click(card);
  await expectRoute('RentModelTariffList', { single: true });
});

const withRents = (...rents: object[]) => ({ 'driving/getActiveDrivings': rents });
const loyalUntil = (days: number) => ({ 'client/promotion': { ...loyal, currentSessionEnd: inDays(days) } });

// The params tell the branches of goOn apart: on RentModelTariffList, undefined is the priority
// rent and single the ordinary way. For a loyal customer with a running Vizezad who wants another,
// 6 days left give the first and 2 days the second.
test.each<[string, Given, string, object | undefined]>([
  ['Vizezad', {}, 'RentModelTariffList', { single: true }],
  ['Vavova', { typeOrder: 'freedom_vavova' }, 'RentModelPeriodList', undefined],
  [
    'whoever only helps to drive',
    { answers: withRents(rentOf('freedom', { isAdditionalDriver: true })) },
    'RentModelTariffList',
    { single: true },
  ],
  [
    'a loyal customer whose rent ends in 6 days',
    { answers: { ...withRents(rentOf('freedom')), ...loyalUntil(6) } },
    'RentModelTariffList',
    undefined,
  ],
  [
    'a loyal customer whose rent ends too soon for a pre-booking',
    { answers: { ...withRents(rentOf('freedom')), ...loyalUntil(2) } },
    'RentModelTariffList',
    { single: true },
  ],
  [
    'a loyal customer who wants a Vozodered beside their Vizezad',
    { typeOrder: 'vozodered', answers: { ...withRents(rentOf('freedom')), ...loyalUntil(6) } },
    'RentModelTariffList',
    { single: true },
  ],
])('%s leads on', async (_case, given, name, params) => {
  await pressColor(given);
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe(name));
  // Compared with toEqual, since expectRoute would let an unexpected single through.
  expect(_navigator.getCurrentRoute()?.params).toEqual(params);
});

// In the last case the booked car is only in the client/profile answer and not in the profile
// dispatched before, so it counts only if goOn reads the store after that answer.
test.each<[string, Given]>([
  ['a running rent', { answers: withRents(rentOf('freedom')) }],
  [
    'a second Vizezad beside the wanted Vozodered',
    {
      typeOrder: 'vozodered',
      answers: { ...withRents(rentOf('freedom'), rentOf('freedom')), ...loyalUntil(6) },
    },
  ],
  [
    'a car that is booked already',
    {
      answers: {
        ...withRents(rentOf('freedom')),
        ...loyalUntil(6),
        'client/profile': { ...registered, preBookedVehicle: { _id: 'car' } },
      },
    },
  ],
])('%s is in the way, and the customer can go back to it', async (_case, given) => {
  await pressColor(given);
  const dialog = await screen.findByText("Unfortunately, you can't make a new subscription");
  expect(dialog).toBeTruthy();
  // The notice above the list can carry the same words as the dialog's button. The dialog comes
  // later in the tree, so the last match is its button.
  fireEvent.click(screen.getAllByText('Return to my ride').at(-1)!);
  await expectRoute('RentGoing');
});

test('a car on pre-order has conditions, which are accepted once', async () => {
  const given = {
    answers: { 'vehicle/modelEngColors': [onPreorder], ...loyalUntil(6) },
    actions: [...signedIn, setOrderPriorityRent(true)],
  };
  const { card } = await pressColor(given);
  fireEvent.click(await screen.findByText('Cancel'));
  expect(getOpenRoutes()).toEqual(['RentModelColorList']);

  fireEvent.click(card);
  fireEvent.click(await screen.findByText('Pre-order'));
  await expectRoute('PeriodListPreOrder', { color: onPreorder });
  expect(store.getState().order.preorderInfoNotified).toBe(true);

  act(() => NavigationService.goBack());
  // With the conditions accepted, this third press goes straight to the periods without a dialog.
  fireEvent.click(card);
  await expectRoute('PeriodListPreOrder', { color: onPreorder });
});

test('a car that is there is looked for as such, though another one was to be pre-ordered before', async () => {
  await pressColor({
    actions: [...signedIn, setOrderPriorityRent(true), setOrderPreorderInfoNotified(true)],
  });
  await expectRoute('RentModelTariffList');
  // The flag was set to true beforehand, as after an earlier pre-order; goOn has to reset it for a
  // car with availability 4.
  expect(store.getState().order.preorderInfoNotified).toBe(false);
});

describe('whoever had to do something else first goes on where they were', () => {
  const tokens = { accessToken: 'token', refreshToken: 'refresh', expiresAt: '2100-01-01T00:00:00Z' };
  const getParams = <Params,>() => _navigator.getCurrentRoute()?.params as Params;

  // Takes the place of the phone and code pages: openSession gets the continuation that was handed
  // to Phone, and that one resumes the press.
  async function signIn() {
    await expectRoute('Phone');
    await openSession(tokens, getParams<{ onNext: Continuation }>().onNext);
  }

  test('a guest who signs in', async () => {
    await pressColor({ actions: [] });
    await signIn();
    await expectRoute('RentModelTariffList', { single: true });
    // Phone must be gone from the stack, so that going back leads to the colours.
    expect(getOpenRoutes()).toEqual(['RentModelColorList', 'RentModelTariffList']);
  });

  test('and a guest whose profile is lost once', async () => {
    let isLost = true;
    const profile = () => {
      if (!isLost) return registered;
      isLost = false;
      return loseConnection();
    };
    // Only the first request for the profile fails. There is no second press here, so the flow has
    // to get past the failure by itself.
    await pressColor({ actions: [], answers: { 'client/profile': profile } });
    await signIn();
    await expectRoute('RentModelTariffList', { single: true });
    expect(getOpenRoutes()).toEqual(['RentModelColorList', 'RentModelTariffList']);
  });

  test('but not a guest who is leaving the service', async () => {
    await pressColor({ actions: [], answers: removed });
    await signIn();
    await expectRoute('AccountDeletionNotice');
    expect(getOpenRoutes()).toEqual(['RentModelColorList', 'AccountDeletionNotice']);
  });

  test('and a guest who turns out to have a car goes back to that one', async () => {
    // Guests have no rents loaded, so this one arrives after the sign-in, and goOn must see it
    // although the press came earlier. With WAIT_START the way back leads to RentStart, not to
    // RentGoing.
    const rent = rentOf('freedom', { status_session: ['WAIT_START'] });
    await pressColor({ actions: [], answers: withRents(rent) });
    await signIn();
    fireEvent.click((await screen.findAllByText('Return to my ride')).at(-1)!);
    await expectRoute('RentStart');
    expect(store.getState().profile.vehicleID).toBe(rent.vehicle_id);
  });

  test.each([
    ['a new customer, who sends photos first', 1],
    ['a customer whose documents are checked', 2],
  ])('%s', async (_case, status) => {
    // The answer hands out this same object, so the change of status to 4 further down reaches the
    // next request for the profile.
    const profile = { ...registered, status };
    await pressColor({ answers: { 'client/profile': () => profile } });
    if (status === 1) {
      await expectRoute('KYCPassport');
      act(() => replacePhotoSteps());
    }
    await expectRoute('KYCWait');
    profile.status = 4;
    // Passes on the params of KYCWait, whose onSuccess holds the way back to the pressed colour.
    act(() => NavigationService.replace('KYCSuccess', getParams<{ onSuccess: Continuation }>()));
    fireEvent.click(await screen.findByText('Continue'));
    await expectRoute('RentModelTariffList', { single: true });
    await waitFor(() => expect(getOpenRoutes()).toEqual(['RentModelColorList', 'RentModelTariffList']));
  });

  test('unless there is a question, which they find on the colours', async () => {
    await pressColor({
      answers: { 'vehicle/modelEngColors': [onPreorder] },
      actions: [setOrderPriorityRent(true)],
    });
    await signIn();
    expect(await screen.findByText('Pre-order conditions')).toBeTruthy();
    expect(getOpenRoutes()).toEqual(['RentModelColorList']);
  });
});
