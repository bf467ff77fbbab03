/*
 * Plays the customer on the home screen: `show` puts banners into the store and renders, `press`
 * clicks what is found by its accessible name, and `getRoute` tells where that led. Answers of the
 * server are given by request path. The cases cover the way to new photos, the moment at which
 * changed banners appear or go, the dots of the offers, and the parameters that each offer hands
 * to its page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { ClientBanner } from '@/api/banners';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { clientBannersActions } from '@/store/clientBanners/clientBannersSlice';
import { fetchClientBanners } from '@/store/clientBanners/fetchClientBanners';
import { setUserCity } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

/**
 * Both languages differ, so a lookup of the English words fails if the Russian ones are shown.
 */
const text = (en: string) => ({ en, ru: `${en} по-русски` });
const documents: ClientBanner = {
  bannerType: 'documentsRequired',
  title: text('New photos'),
  description: text('Soon'),
};
const loyalty: ClientBanner = {
  bannerType: 'loyalty',
  title: text('A year'),
  altTitle: text('Thank you'),
  benefits: [{ name: 'DAYS', count: 30 }],
  both: true,
};
const prolongation: ClientBanner = {
  bannerType: 'prolongation',
  title: text('Go on'),
  vehicleId: 7,
  sessionId: 'rent',
};
const priority: ClientBanner = { bannerType: 'priorityBooking', title: text('Be first') };

const show = (banners: ClientBanner[], answers = {}) =>
  renderScreen('HomeDrawer', {
    actions: [setUserCity('moscow'), clientBannersActions.setAnswer(banners)],
    answers,
  });

/**
 * The name of a card is made of all its texts: title "New photos" and badge "Soon" give "New
 * photos Soon".
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  // A card is disabled while it is pending, and a click in that time would be lost. So the press
  // waits until the button takes it.
  await waitFor(() => expect(button).not.toHaveProperty('ariaDisabled', 'true'));
  fireEvent.click(button);
};
/**
 * Keeps only the name and the parameters, because a route also carries a generated key that no
 * test could expect.
 */
const getRoute = () => {
  const { name, params } = _navigator.getCurrentRoute() ?? {};
  return { name, params };
};

beforeEach(() => hideScreens(['HomeDrawer']));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['is being checked', { scoringStatus: 'scoringInProgress' }, 'KYCWait'],
  ['was refused', { scoringStatus: 'scoringFailed' }, 'KYCFail'],
  ['was accepted', { scoringStatus: 'scoringPassed' }, 'KYCSuccess'],
])('a customer who %s is told so, before any new photo', async (_case, answer, route) => {
  // No confirmation is pressed here: these three states must lead to their page straight from the
  // card.
  await show([documents], { 'client/getRescoringStatus': answer });
  await press('New photos Soon');
  await waitFor(() => expect(getRoute().name).toBe(route));
});

const needed = { scoringStatus: 'needScoring' };
/**
 * The page gets the whole language objects, not the words picked for the current language.
 */
const wish = { label: documents.title, badge: documents.description };
// Only the last row brings its own answer; the others leave the fourth argument out and get
// `needed`. As a parameter with a default does not count in the length of a function, Jest does
// not pass its `done` callback in that place.
test.each([
  ['with the wish of the service', documents, wish],
  ['and nothing else when photos are awaited already', { ...documents, waitPhotoStatus: true }, {}],
  ['though the state of the check can’t be read', documents, wish, { code: 500 }],
])('new photos are taken after a confirmation, %s', async (_case, banner, texts, answer: object = needed) => {
  await show([banner], { 'client/getRescoringStatus': answer });
  await press('New photos Soon');
  // Declining comes first to show that it leaves the card usable: the second press has to ask
  // again before "Confirm" can be found.
  await press('Decline');
  await press('New photos Soon');
  await press('Confirm');
  expect(getRoute()).toEqual({ name: 'KYCPassport', params: { title: 'documents_uploading', ...texts } });
});

test('what is due comes late, a new offer waits for the next visit, and one that is over goes at once', async () => {
  await show([loyalty], { 'client/getBanners': [documents, priority] });
  await screen.findByText('A year');
  // The store began with loyalty alone, and this answer holds documents and priority. Awaiting it
  // inside `act` lets the state settle, so the checks below need no waiting of their own.
  await act(() => store.dispatch(fetchClientBanners()));
  expect(screen.getByText('New photos')).toBeTruthy();
  // `queryByText` gives null for a missing text where `getByText` would throw.
  expect(screen.queryByText('Be first')).toBeNull();
  expect(screen.queryByText('A year')).toBeNull();

  // Leaving the screen and coming back counts as the next visit, which lets the held back offer
  // in.
  act(() => NavigationService.navigate('PriorityRentWelcome'));
  act(() => NavigationService.goBack());
  expect(await screen.findByText('Be first')).toBeTruthy();
});

test('the dots show the offer in sight, also after one has gone and come again', async () => {
  await show([priority, prolongation]);
  fireEvent.keyDown(await screen.findByRole('slider'), { key: 'ArrowRight' });
  // The longer rent stands first though the store was given the other order, so one step to the
  // right reaches the second of two.
  await waitFor(() => expect(screen.getByRole('slider').ariaValueText).toBe('2 / 2'));
  // The first answer takes the longer rent away, the second brings it back; it shows again only
  // after the visit below.
  for (const banners of [[priority], [priority, prolongation]])
    act(() => store.dispatch(clientBannersActions.setAnswer(banners)));
  act(() => NavigationService.navigate('PriorityRentWelcome'));
  act(() => NavigationService.goBack());
  // The set of offers has changed, so the carousel was mounted anew: both the card in sight and
  // the dots must be back at the first offer.
  expect(screen.getByRole('button', { name: 'Go on' })).toBeTruthy();
  expect(screen.getByRole('slider').ariaValueText).toBe('1 / 2');
});

// `toEqual` treats an undefined property like a missing one. So `promo: {}` also matches a promo
// whose `benefits` and `both` are undefined, and the last row needs no parameters at all.
test.each([
  [
    'bonuses',
    [loyalty],
    'A year',
    'NewRentBonusWelcome',
    { title: 'Thank you', yearPromotion: { benefits: loyalty.benefits, both: true } },
  ],
  [
    'a longer rent with its bonuses',
    [priority, prolongation, loyalty],
    'Go on',
    'LoyaltyExtendSubscribe',
    { promo: { benefits: loyalty.benefits, both: true }, vehicleId: 7, sessionId: 'rent' },
  ],
  [
    'a longer rent without bonuses',
    [prolongation],
    'Go on',
    'LoyaltyExtendSubscribe',
    { promo: {}, vehicleId: 7, sessionId: 'rent' },
  ],
  ['the next car', [priority], 'Be first', 'PriorityRentWelcome', undefined],
])('the offer of %s leads to its page', async (_case, banners, name, route, params) => {
  await show(banners);
  await press(name);
  expect(getRoute()).toEqual({ name: route, params });
});
