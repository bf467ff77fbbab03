import { fireEvent, render, screen } from '@testing-library/react';

import { APP_COLORS } from '../APP_COLORS';
import { WidgetBase } from './WidgetBase';
import { WidgetCard } from './WidgetCard';
import { WidgetWithFooter } from './WidgetWithFooter';

const header = { title: 'Fuel  left' };

test.each([
  ['WidgetBase', WidgetBase],
  ['WidgetWithFooter', WidgetWithFooter],
  ['WidgetCard', WidgetCard],
])('a press on a %s hands over its actions, if it has any', (_name, Widget) => {
  const onPress = jest.fn();
  const widget = { id: 7, header, footer: {} };
  const { rerender } = render(<Widget widget={widget} onPress={onPress} />);
  fireEvent.click(screen.getByRole('button'));
  rerender(<Widget widget={{ ...widget, actions: { route: 'Fuel' } }} onPress={onPress} />);
  fireEvent.click(screen.getByRole('button'));
  expect(onPress.mock.calls).toEqual([[{ route: 'Fuel' }]]);
});

test.each([
  [0, APP_COLORS.PROGRESS_BAR_RED],
  [10, APP_COLORS.PROGRESS_BAR_RED],
  [10.5, APP_COLORS.PROGRESS_BAR_ORANGE],
  [20.5, APP_COLORS.PROGRESS_BAR_YELLOW],
  [50.5, APP_COLORS.PROGRESS_BAR_GREEN],
])('%s per cent have a colour of their own', (progressPercent, color) => {
  render(<WidgetBase widget={{ id: 7, header: { ...header, type: 'progress', progressPercent } }} />);
  expect(screen.getByText(String(progressPercent))).toHaveProperty('style.color', toRgb(color));
});

const toRgb = (color: string) =>
  `rgb(${[1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16)).join(', ')})`;

test('people without a picture are left out, and the others keep their number', () => {
  const avatars = [{ image: { uri: '/a.png' } }, { name: 'Anna' }, { image: { uri: '/c.png' } }];
  render(<WidgetWithFooter testIdPrefix="HOME_" widget={{ id: 7, footer: { type: 'avatar', avatars } }} />);
  const ids = screen.getAllByTestId(/FOOTER_AVATAR_IMAGE/).map(({ dataset }) => dataset.testid);
  expect(ids).toEqual(['HOME_0FOOTER_AVATAR_IMAGE', 'HOME_2FOOTER_AVATAR_IMAGE']);
});
