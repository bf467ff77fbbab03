import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { Provider } from 'react-redux';

import { Touchable } from '@/shared/buttons/Touchable';
import { ErrorComment } from '@/shared/fields/ErrorComment';
import { TimePicker } from '@/shared/fields/TimePicker';
import { Overlays } from '@/shell/Overlays';
import { PushNotificationInApp } from '@/shell/push/PushNotificationInApp';
import { setError } from '@/store/appState/appStateSlice';
import { store } from '@/store/store';
import { Layer } from '@packages/ui-kit/layers/Layer';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';

test('the gestures of a screen reader turn the wheel', async () => {
  const onConfirm = jest.fn();
  await render(<TimePicker minHour={9} maxHour={10} selectedHour={9} onConfirm={onConfirm} />);
  const wheel = screen.getByRole('adjustable');
  const turn = (actionName: string) =>
    fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
  expect(wheel).toHaveAccessibilityValue({ text: '9:00' });
  await turn('increment');
  await turn('increment');
  expect(wheel).toHaveAccessibilityValue({ text: '10:00' });
  expect(onConfirm).toHaveBeenLastCalledWith(10);
});

test.each([false, true])('a button says that it is chosen (in a bottom sheet: %s)', async (isInSheet) => {
  await render(<Touchable aria-selected isGestureHandlerNeeded={isInSheet} accessibilityLabel="Crimson" />);
  expect(screen.getByRole('button', { name: 'Crimson', selected: true })).toBeTruthy();
});

test('what is wrong with a field is read out as soon as it shows', async () => {
  await render(<ErrorComment comment="Ten digits" />);
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Ten digits');
});

test('a message that arrives is read out', async () => {
  const notification = { title: 'Your car is ready', body: 'Come and get it' };
  await render(<PushNotificationInApp message={{ notification }} onHideButtonPress={jest.fn()} />);
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith(
    'Your car is ready. Come and get it',
  );
});

test('the gesture that stands for the back key closes a dialog, as iPhones have no such key', async () => {
  const onBack = jest.fn();
  await render(
    <LayerHost>
      <Layer onBack={onBack}>
        <Text>Pay</Text>
      </Layer>
    </LayerHost>,
  );
  const [dialog] = screen.container.queryAll(({ props }) => props.role === 'dialog');
  await fireEvent(dialog, 'accessibilityEscape');
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('what covers the application keeps a screen reader out of it', async () => {
  await render(
    <Provider store={store}>
      <Overlays>
        <Text>Home</Text>
      </Overlays>
    </Provider>,
  );
  const findHome = () => screen.queryByText('Home', { includeHiddenElements: false });
  expect(findHome()).toBeTruthy();
  await act(async () => store.dispatch(setError()));
  expect(findHome()).toBeNull();
});
