/*
 * Renders the buttons into a DOM and finds them by role and name, so their accessibility is
 * checked along with their actions. One table-driven test covers what the flat buttons share; the
 * colour of a press and the link inside a car card have tests of their own.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import type { ComponentType } from 'react';

import { CarCard } from './CarCard';
import { DefaultButton } from './DefaultButton';
import type { FlatButtonProps } from './FlatButtonProps';
import { LinkButton } from './LinkButton';
import { OutlineButton } from './OutlineButton';
import { PayButton } from './PayButton';

/**
 * The tuple type holds each button to the common props, so one that came to require another prop
 * would no longer compile here.
 */
const flatButtons: [string, ComponentType<FlatButtonProps>][] = [
  ['DefaultButton', DefaultButton],
  ['OutlineButton', OutlineButton],
  ['LinkButton', LinkButton],
  ['PayButton', PayButton],
];

test.each(flatButtons)(
  '%s does its action, by finger and by keyboard, unless it is disabled',
  async (_name, Button) => {
    const action = jest.fn();
    const { rerender } = render(<Button title="Pay" action={action} />);
    await userEvent.click(screen.getByRole('button', { name: 'Pay' }));
    // The click has left the focus on the button, so Enter reaches it and makes the second call.
    await userEvent.keyboard('{Enter}');
    expect(action).toHaveBeenCalledTimes(2);

    // The mock is not reset, so the count must stay at the 2 calls made before the button was
    // disabled.
    rerender(<Button title="Pay" action={action} disabled />);
    fireEvent.click(screen.getByRole('button'));
    expect(action).toHaveBeenCalledTimes(2);
  },
);

test('a pressed button turns darker at once, but keeps a colour that the caller chose', () => {
  render(
    <>
      <DefaultButton title="Update" />
      <DefaultButton title="Later" innerStyle={{ backgroundColor: 'red' }} />
    </>,
  );
  const press = (name: string) => {
    const button = screen.getByRole('button', { name });
    // Only the mouse-down is sent and the colour is read straight after it, so a press shown with
    // a delay would fail. KitPressable's zero delayPressIn is what this relies on.
    fireEvent.mouseDown(button);
    return getComputedStyle(button).backgroundColor;
  };
  expect(press('Update')).toBe('rgb(3, 148, 183)');
  // The red comes from innerStyle, the last entry of the style array, so the pressed colour lies
  // beneath it.
  expect(press('Later')).toBe('rgb(255, 0, 0)');
});

test('the link on a car card is no press on the card', async () => {
  const [action, linkAction] = [jest.fn(), jest.fn()];
  const texts = {
    name: 'Pelion',
    carDescription: '',
    carCountText: '3',
    price: '32 900 ₽',
    linkText: 'More',
  };
  render(<CarCard {...texts} carImage={{ uri: '/car.png' }} action={action} linkAction={linkAction} />);

  await userEvent.click(screen.getByRole('button', { name: 'More' }));
  await userEvent.keyboard('{Enter}');
  // One click and one Enter make two calls of the link, and the 0 shows that neither of them
  // reached the card around it.
  expect([action, linkAction].map(({ mock }) => mock.calls.length)).toEqual([0, 2]);

  // A click on the name belongs to the card: its count goes from 0 to 1 while the link stays at 2.
  await userEvent.click(screen.getByText('Pelion'));
  expect([action, linkAction].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});
