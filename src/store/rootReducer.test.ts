/*
 * Checks rules of the whole state by running actions through `rootReducer`, with no store or
 * backend. The first tests follow a customer through sign-out and the next login. The others look
 * at single slices, where the order of actions or a repeated key decides the result. Each state is
 * built from `initialState`, so no test depends on another.
 */
import { customerActions, customerProfileInitialState } from '@packages/customer-profile';

import { setModalOpened, setNavigationState } from './appState/appStateSlice';
import { login } from './auth/authSlice';
import { setBonusMileageNotShowAnymore } from './banners/bannersSlice';
import { clientBannersActions, clientBannersSelectors } from './clientBanners/clientBannersSlice';
import { setUserLanguage } from './locale/localeSlice';
import { logoutAndClearStore } from './logoutAndClearStore';
import {
  clearAllOrderFields,
  setOrderDeliveryAddress,
  setOrderDeliveryStatus,
  setOrderPriorityRent,
  setOrderTypeOrder,
} from './order/orderSlice';
import { setOnboardingViewed } from './persistAppState/persistAppStateSlice';
import { setUserCity } from './profile/profileSlice';
import { initialState, rootReducer } from './rootReducer';
import {
  selectFirstDocumentsModal,
  userDocumentsModalsActions,
  userDocumentsModalsSelectors,
} from './userDocumentsModals/userDocumentsModalsSlice';

const tokens = { accessToken: 'token', refreshToken: 'refresh', expiresAt: 1 };

/**
 * Applies the actions from left to right, so their order in a call is the order of dispatch.
 */
const after = (...actions: Parameters<typeof rootReducer>[1][]) => actions.reduce(rootReducer, initialState);

test('a sign-out keeps the language, the seen onboarding and the customer record, and nothing else', () => {
  const signedIn = after(
    login(tokens),
    customerActions.setEmail('anna@mail.ru'),
    setUserLanguage('ru'),
    setOnboardingViewed(),
    setUserCity('kazan'),
    setModalOpened('PIN_CODE'),
    setBonusMileageNotShowAnymore(true),
    setOrderTypeOrder('freedom'),
  );

  // The whole state is compared: a slice that is not named here must be back at its start, and one
  // added later is covered too.
  expect(rootReducer(signedIn, logoutAndClearStore())).toEqual({
    ...initialState,
    locale: { lang: 'ru' },
    persistAppState: { isOnboardingViewed: true },
    customerProfileReducer: { ...customerProfileInitialState, email: 'anna@mail.ru' },
  });
});

test('the next customer does not see the last one, but a refreshed token changes nothing', () => {
  // The second `login` comes while the customer is still signed in, as with a renewed token, so
  // the email must survive it.
  const refreshed = after(login(tokens), customerActions.setEmail('anna@mail.ru'), login(tokens));
  expect(refreshed.customerProfileReducer.email).toBe('anna@mail.ru');

  // Goes on from the state with the email. The sign-out alone would keep the record; the `login`
  // after it empties it.
  const next = [logoutAndClearStore(), login(tokens)].reduce(rootReducer, refreshed);
  expect(next.customerProfileReducer).toEqual(customerProfileInitialState);
});

// For Vozodered the order of the two actions decides: the tariff chosen after the flag keeps the
// priority rent, the flag coming after the tariff does not bring it.
test.each([
  ['Vizezad', [setOrderPriorityRent(true), setOrderTypeOrder('freedom')], true],
  [
    'Vozodered, chosen after the profile has come',
    [setOrderPriorityRent(true), setOrderTypeOrder('vozodered')],
    true,
  ],
  ['Vozodered, chosen before', [setOrderTypeOrder('vozodered'), setOrderPriorityRent(true)], false],
  ['a tariff without it', [setOrderPriorityRent(true), setOrderTypeOrder('country')], false],
  ['a customer without it', [setOrderPriorityRent(false), setOrderTypeOrder('freedom')], false],
])('a priority rent for %s', (_tariff, actions, isAvailable) => {
  expect(after(...actions).order.priorityRentAvailable).toBe(isAvailable);
});

test('an emptied order is as new, whatever was in its delivery', () => {
  const { order } = after(setOrderDeliveryStatus(), setOrderDeliveryAddress('Lenina 1'));
  expect(order.delivery).toMatchObject({ status: true, address: 'Lenina 1' });
  // Compares the whole order, so anything left inside `delivery` fails the test.
  expect(after(setOrderDeliveryStatus(), clearAllOrderFields()).order).toEqual(initialState.order);
});

test('of two banners of one type the first counts', () => {
  const banners = [
    { bannerType: 'loyalty', sessionId: 'first' },
    { bannerType: 'prolongation' },
    { bannerType: 'loyalty', sessionId: 'second' },
  ] as const;
  const state = after(
    clientBannersActions.setAnswer([...banners]),
    setNavigationState({ currentRoute: { name: 'HomeDrawer' } }),
  );

  // Three banners go in and two stay, one for each type. The second `loyalty` must not overwrite
  // the first, hence the look at the session id.
  expect(clientBannersSelectors.selectTotal(state)).toBe(2);
  expect(clientBannersSelectors.selectEntities(state).loyalty.sessionId).toBe('first');
});

test('of two notices about one document the first counts', () => {
  const [first, second] = ['first', 'second'].map((en) => ({
    type: 'EXPIRED_PASSPORT' as const,
    data: { title: { en }, body: { en } },
  }));
  const state = after(userDocumentsModalsActions.setAll([first, second]));

  expect(userDocumentsModalsSelectors.selectTotal(state)).toBe(1);
  // `toBe` wants the very object that was sent first; the two notices differ only in their texts.
  expect(selectFirstDocumentsModal(state)).toBe(first);
});
