import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';

import { AppContainer } from './AppContainer';
import { routes } from './routes';

/** A screen that keeps a count and hands out its navigation object. */
let navigation: ScreenProps<'SOS'>['navigation'];
function Counter(props: ScreenProps<'SOS'>) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    navigation = props.navigation;
  });
  return <button onClick={() => setCount(count + 1)}>pressed {count}</button>;
}

const getStack = () => NavigationService.getState()?.routes ?? [];
const getNames = () => getStack().map(({ name }) => name);

/** Shows the counter above the given route. */
function openCounterOver(name: 'HomeDrawer' | 'RentGoing') {
  jest.replaceProperty(routes, 'SOS', { getComponent: () => Counter });
  render(<AppContainer onRouteChange={() => undefined} />);
  act(() => NavigationService.resetRoot(name, undefined, [{ name: 'SOS' }]));
}

afterEach(() => jest.restoreAllMocks());

test('every route has a screen that can be loaded', () => {
  expect(Object.keys(routes)).toHaveLength(138);
  for (const { getComponent } of Object.values(routes)) expect(getComponent()).toBeInstanceOf(Function);
});

describe.each([
  ['the navigation service', () => NavigationService.navigate],
  ["a screen's own navigation", () => navigation.navigate],
])('navigate of %s', (_of, getNavigate) => {
  test('returns to a route in the stack, which has kept its state', () => {
    openCounterOver('HomeDrawer');
    fireEvent.click(screen.getByText('pressed 0'));
    act(() => NavigationService.navigate('PaymentSchedule'));
    act(() => getNavigate()('SOS'));

    expect(getNames()).toEqual(['HomeDrawer', 'SOS']);
    expect(screen.getByText('pressed 1')).toBeTruthy();
  });

  test('finds the screen beside the side menu by its own name', () => {
    openCounterOver('HomeDrawer');
    act(() => getNavigate()('Home'));

    expect(getNames()).toEqual(['HomeDrawer']);
  });
});

test.each([
  ['keeps the home screen at the bottom of the stack', 'HomeDrawer', true],
  ['opens a new home screen in place of a rent', 'RentGoing', false],
] as const)('the way home %s', (_does, name, isKept) => {
  openCounterOver(name);
  const [{ key }] = getStack();
  act(navigationResetToHome);

  expect(getNames()).toEqual(['HomeDrawer']);
  expect(getStack()[0].key === key).toBe(isKept);
});

test('a route change is reported with the innermost route before and after it', () => {
  const onRouteChange = jest.fn();
  render(<AppContainer onRouteChange={onRouteChange} />);
  act(() => NavigationService.resetRoot('HomeDrawer'));
  act(() => NavigationService.navigate('SOS'));

  const [before, now] = onRouteChange.mock.lastCall!;
  expect([before.name, now.name]).toEqual(['Home', 'SOS']);
  expect(NavigationService.getPreviousRouteName()).toBe('SOS');
});
