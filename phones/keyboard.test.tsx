import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useKeyboard } from '@platform/useKeyboard';

test('what the keyboard covers reaches down to the edge of the window', async () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const insets = { top: 24, right: 0, bottom: 48, left: 0 };
  const { result } = await renderHook(useKeyboard, {
    wrapper: ({ children }) => <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>,
  });
  const [, onShow] = listen.mock.calls.find(([event]) => event === 'keyboardDidShow')!;
  const height = Platform.OS === 'android' ? 252 : 300; // Android leaves its navigation bar out
  await act(async () => onShow({ endCoordinates: { height } } as never));
  expect(result.current).toEqual({ keyboardShown: true, keyboardHeight: 300 });
});
