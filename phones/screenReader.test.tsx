import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';

import { Touchable } from '@/shared/buttons/Touchable';
import { ErrorComment } from '@/shared/fields/ErrorComment';
import { TimePicker } from '@/shared/fields/TimePicker';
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
