/*
 * Renders the real drawer with prepared store actions and server answers, opens the menu and reads
 * its buttons as a user would. The first tests compare the whole list of entries, in order, for a
 * guest and for customers with and without banners. The others follow a profile that arrives late
 * or fails, and the ways in which the menu closes. They all go through `openMenu`, which returns
 * the requests sent so far and later.
 */
import { DrawerActions } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { ClientBanner } from '@/api/banners';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { clientBannersActions } from '@/store/clientBanners/clientBannersSlice';
import { setUserCity, setUserProfileOrigin } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

const signedIn = login({ accessToken: 'token' });
/**
 * `number` comes without a plus; the row shows 79001234567 as "+7 900 123 45 67".
 */
const profile = { status: 4, last_id: 1, number: 79001234567 };
const CHECK_OF_WINNERS = 'nest-carvesta/new-year-promo/check-vin';
/**
 * The offer stands first here, yet the menu is expected to show the documents banner above it.
 */
const banners: ClientBanner[] = [
  { bannerType: 'loyalty', title: { en: 'A year together' } },
  { bannerType: 'documentsRequired', title: { en: 'Renew your photos' }, description: { en: '3 minutes' } },
];

/**
 * The caller's actions come after the city, so they can override it. Resolves only once the menu
 * is drawn.
 */
async function openMenu({ actions = [], answers }: { actions?: UnknownAction[]; answers?: object }) {
  // Without a city the sheet that asks for one would lie over the menu.
  const { sent } = await renderScreen('HomeDrawer', {
    actions: [setUserCity('moscow'), ...actions],
    answers: { ...answers },
  });
  act(() => NavigationService.dispatch(DrawerActions.openDrawer()));
  // The content of the menu is loaded lazily, so its first button has to be awaited.
  await screen.findByRole('button', { name: 'Settings' });
  return sent;
}

// Behind the entries lies the button that closes the menu; it shows nothing.
const entries = () =>
  screen
    .getAllByRole('button')
    .map(({ textContent }) => textContent)
    .filter(Boolean);
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

/**
 * These lists hold the order on the screen, because `toEqual` compares position by position.
 */
const forAll = ['Velmora Carvesta website', 'Documents'];
const forCustomers = [
  'Main',
  'My rides',
  'Payments',
  'Support',
  'Profile',
  'Settings',
  'Promo codes',
  'Log out',
  ...forAll,
];

// The text of a banner is its title and description run together, hence "photos3 minutes" without
// a space.
test.each([
  ['a guest', [], ['Log in', 'Main', 'Settings', ...forAll]],
  ['a customer', [signedIn, setUserProfileOrigin(profile)], ['+7 900 123 45 67', ...forCustomers]],
  [
    'a customer of whom the service wants something',
    [signedIn, setUserProfileOrigin(profile), clientBannersActions.setAnswer(banners)],
    ['+7 900 123 45 67', 'Renew your photos3 minutes', 'A year together', ...forCustomers],
  ],
])('%s finds their entries', async (_case, actions, expected) => {
  await openMenu({ actions });
  expect(entries()).toEqual(expected);
});

test('the number of a customer appears once the profile has come', async () => {
  // Left unresolved, it holds the profile request open until the test lets it go.
  const answer = Promise.withResolvers();
  await openMenu({ actions: [signedIn], answers: { 'client/profile': () => answer.promise } });
  // The spinner that stands in for the number is no button, so the list begins with "Main".
  expect(entries()).toEqual(forCustomers);
  answer.resolve(profile);
  expect(await screen.findByText('+7 900 123 45 67')).toBeTruthy();
});

test('a profile that fails to come leaves the known one', async () => {
  const sent = await openMenu({ actions: [signedIn, setUserProfileOrigin(profile)] });
  // This request goes out only after the profile load has ended. Waiting for it proves that the
  // failure is over before the store is looked at.
  await waitFor(() => expect(sent).toContainEqual(expect.objectContaining({ method: CHECK_OF_WINNERS })));
  expect(store.getState().profile.origin).toEqual(profile);
});

test('the menu closes for the home screen, and behind every other one', async () => {
  await openMenu({ actions: [signedIn] });
  await press('Main');
  // A search by role passes over what is hidden from accessibility, so a closed menu counts as
  // gone even while it stays mounted.
  expect(screen.queryByRole('button', { name: 'Settings' })).toBeNull();

  act(() => NavigationService.dispatch(DrawerActions.openDrawer()));
  await press('Settings');
  await waitFor(() => expect(NavigationService.getState()?.routes.at(-1)?.name).toBe('Settings'));
  // The menu was open when "Settings" was pressed. It must have closed as the home screen lost
  // focus, or it would be found again here.
  act(() => NavigationService.goBack());
  expect(screen.queryByRole('button', { name: 'Settings' })).toBeNull();
});
