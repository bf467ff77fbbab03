/*
 * Covers what `TextVelmora` shows for its key and children, and how it behaves when pressed by
 * finger, mouse or keyboard.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import type { ComponentProps } from 'react';

import { LocalisationContext } from '@packages/localisation/LocalisationContext';

import { Touchable } from '../buttons/Touchable';
import { TextVelmora } from './TextVelmora';

/**
 * An unknown key comes back as itself, which is what the "refuel" case relies on.
 */
const getLocale = (key: string) => (key === 'pay' ? 'Pay' : key);

// Only null or undefined children give way to the key. A zero and an empty text are content, so a
// check for truthiness would break both cases.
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

  // The text must dim on the way down, before the press is complete, and recover on release.
  fireEvent.mouseDown(link);
  expect(getComputedStyle(link).opacity).toBe('0.75');
  fireEvent.mouseUp(link);
  expect(getComputedStyle(link).opacity).toBe('');

  await userEvent.click(link);
  await userEvent.keyboard('{Enter}');
  // One press from the click and one from Enter.
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The outer text can be pressed too, but its role "text" replaces the link role, so the loop below
// finds only the two inner links.
test('the keyboard presses a link, and nothing that it lies in', async () => {
  const agree = jest.fn();
  const open = jest.fn();
  render(
    <TextVelmora accessibilityRole="text" onPress={agree}>
      I agree to the <TextVelmora onPress={open}>terms</TextVelmora>
      <Touchable accessibilityRole="link" onPress={open}>
        <TextVelmora>All documents</TextVelmora>
      </Touchable>
    </TextVelmora>,
  );
  for (const link of screen.getAllByRole('link')) {
    act(() => link.focus());
    await userEvent.keyboard('{Enter}');
  }
  // One call for each link. A key press that bubbled up would also have called `agree`.
  expect(open).toHaveBeenCalledTimes(2);
  expect(agree).not.toHaveBeenCalled();
});
