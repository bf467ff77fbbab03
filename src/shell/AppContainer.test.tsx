/*
 * Checks the rules of the root navigator on the real route table, with one route replaced by a
 * counter. The tests set up a stack, move through it by the navigation service or by the object
 * that the counter hands out, and compare the names left in it. Keys and the count on the button
 * show whether a screen was kept or made anew.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';

import { featureRoutes, routes } from './routes';
import { renderScreen } from './testing/renderScreen';

/** A screen that keeps a count and hands out its navigation object. */
let navigation: ScreenProps<'SOS'>['navigation'];
/**
 * The count lives in the component alone: 'pressed 1' after a return proves that it was not
 * mounted again.
 */
function Counter(props: ScreenProps<'SOS'>) {
  const [count, setCount] = useState(0);
  // Without a list of dependencies this runs after every drawing, so the tests hold the latest
  // object.
  useEffect(() => {
    navigation = props.navigation;
  });
  return <button onClick={() => setCount(count + 1)}>pressed {count}</button>;
}

const getStack = () => NavigationService.getState()?.routes ?? [];
const getNames = () => getStack().map(({ name }) => name);

/** Shows the counter above the given route. */
async function openCounterOver(name: 'HomeDrawer' | 'RentGoing') {
  // The route must be replaced before the navigator is drawn, since it reads the table then.
  jest.replaceProperty(routes, 'SOS', { getComponent: () => Counter });
  await renderScreen(name);
  act(() => NavigationService.resetRoot(name, undefined, [{ name: 'SOS' }]));
}

afterEach(() => jest.restoreAllMocks());

test('every route has a screen that can be loaded', async () => {
  expect(Object.keys(routes)).toHaveLength(139); // with the page of shared elements, which customers do not have
  // `await` takes a component given at once as well as one that is still loading. A component
  // wrapped in `memo` is an object and would fail here.
  for (const { getComponent } of Object.values({ ...routes, ...featureRoutes }))
    expect(await getComponent()).toBeInstanceOf(Function);
});

// The table is built before any screen is drawn, when `navigation` is still undefined; hence
// functions that look it up later.
describe.each([
  ['the navigation service', () => NavigationService.navigate],
  ["a screen's own navigation", () => navigation.navigate],
])('navigate of %s', (_of, getNavigate) => {
  test('returns to a route in the stack, which has kept its state', async () => {
    await openCounterOver('HomeDrawer');
    fireEvent.click(screen.getByText('pressed 0'));
    act(() => NavigationService.navigate('PaymentSchedule'));
    // The stack is HomeDrawer, SOS, PaymentSchedule here. Going to SOS must drop the last one and
    // not add a second SOS.
    act(() => getNavigate()('SOS'));

    expect(getNames()).toEqual(['HomeDrawer', 'SOS']);
    expect(screen.getByText('pressed 1')).toBeTruthy();
  });

  test('finds the screen beside the side menu by its own name', async () => {
    await openCounterOver('HomeDrawer');
    act(() => getNavigate()('Home'));

    // Home lies inside HomeDrawer, so the root stack shows only the drawer once SOS is closed.
    expect(getNames()).toEqual(['HomeDrawer']);
  });
});

test.each([
  ['keeps the home screen at the bottom of the stack', 'HomeDrawer', true],
  ['opens a new home screen in place of a rent', 'RentGoing', false],
] as const)('the way home %s', async (_does, name, isKept) => {
  await openCounterOver(name);
  // The navigator gives each new route a key of its own, so an equal key means the same screen.
  const [{ key }] = getStack();
  act(navigationResetToHome);

  expect(getNames()).toEqual(['HomeDrawer']);
  expect(getStack()[0].key === key).toBe(isKept);
});

// The navigator does so when its slide ends between the press and the next drawing.
test('a screen that was left is not put back by the end of its slide', async () => {
  await openCounterOver('HomeDrawer');
  // This state still lists SOS with its key. After `goBack` the open stack lacks that key, by
  // which `keepClosed` knows the reset for a return and ignores it.
  const state = NavigationService.getState();
  act(() => NavigationService.goBack());
  act(() => NavigationService.dispatch(CommonActions.reset(state)));

  expect(getNames()).toEqual(['HomeDrawer']);
});

test('a second press on the way back closes nothing more', async () => {
  await openCounterOver('HomeDrawer');
  act(() =>
    NavigationService.resetRoot('HomeDrawer', undefined, [{ name: 'PaymentCenter' }, { name: 'SOS' }]),
  );
  act(() => navigation.goBack());
  // Both presses come from SOS. The first takes three routes down to two; the second names a
  // source that is no longer open, so PaymentCenter stays.
  act(() => navigation.goBack());

  expect(getNames()).toEqual(['HomeDrawer', 'PaymentCenter']);
});

test('a route change is reported with the innermost route before and after it', async () => {
  await renderScreen('HomeDrawer');
  act(() => NavigationService.navigate('SOS'));

  const { prevRoute, currentRoute } = store.getState().appState.navigationState;
  expect([prevRoute?.name, currentRoute?.name]).toEqual(['Home', 'SOS']);
  // After reporting a change, `onStateChange` keeps the current route as the previous one for the
  // next change, so the service already answers SOS.
  expect(NavigationService.getPreviousRouteName()).toBe('SOS');
});
