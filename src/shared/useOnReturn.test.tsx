/*
 * Puts a screen with `useOnReturn` into a stack navigator and records what it hears when it opens,
 * when the application returns to the foreground and when the screen above it is popped.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { browserPhone } from '@platform/browserPhone';

import { useOnReturn } from './useOnReturn';

test('a screen hears that the customer is back, even in the application alone, but not that it opens', async () => {
  const onReturn = jest.fn();
  const navigation = createNavigationContainerRef();
  const Stack = createStackNavigator<Record<string, undefined>>();
  const Drivers = () => null;
  function Rent() {
    useOnReturn(onReturn);
    return null;
  }
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Rent" component={Rent} />
        <Stack.Screen name="Drivers" component={Drivers} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Returns are reported only after interactions, so each check needs a pause first.
  const wait = () => act(() => new Promise((go) => setTimeout(go, 50)));
  await wait();
  expect(onReturn).not.toHaveBeenCalled();

  // Rent stays mounted underneath and gets a blur, which is what makes its next focus count as a
  // return.
  act(() => navigation.dispatch(StackActions.push('Drivers')));
  browserPhone.foreground.send('background');
  // Rent hears this while covered, as the foreground listener does not ask whether the screen has
  // focus.
  browserPhone.foreground.send('active');
  await wait();
  expect(onReturn.mock.calls).toEqual([['application']]);

  act(() => navigation.dispatch(StackActions.pop()));
  await wait();
  expect(onReturn.mock.calls).toEqual([['application'], ['screen']]);
});
