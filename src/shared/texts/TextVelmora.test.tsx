import { fireEvent, render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import type { ComponentProps } from 'react';

import { LocalisationContext } from '@packages/localisation/LocalisationContext';

import { TextVelmora } from './TextVelmora';

const getLocale = (key: string) => (key === 'pay' ? 'Pay' : key);

test.each<[string, ComponentProps<typeof TextVelmora>, string]>([
  ['the text of its key', { locale: 'pay' }, 'Pay'],
  ['the key that has no text', { locale: 'refuel' }, 'refuel'],
  ['its content before the key', { locale: 'pay', children: 'Refuel' }, 'Refuel'],
  ['a zero', { locale: 'pay', children: 0 }, '0'],
  ['an empty content', { locale: 'pay', children: '' }, ''],
  ['nothing', {}, ''],
])('a text shows %s', (_what, props, shown) => {
  const { container } = render(
    <LocalisationContext value={{ getLocale: getLocale as never, lang: 'en' }}>
      <TextVelmora {...props} />
    </LocalisationContext>,
  );
  expect(container.textContent).toBe(shown);
});

test('a text that can be pressed is a link for the finger and the keyboard', async () => {
  const onPress = jest.fn();
  render(<TextVelmora onPress={onPress}>Terms</TextVelmora>);
  const link = screen.getByRole('link', { name: 'Terms' });

  fireEvent.mouseDown(link);
  expect(getComputedStyle(link).opacity).toBe('0.75');
  fireEvent.mouseUp(link);
  expect(getComputedStyle(link).opacity).toBe('');

  await userEvent.click(link);
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);
});
