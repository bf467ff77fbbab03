/*
 * Types numbers into the rendered phone page, and checks when the hint about accepted numbers
 * appears and whether it agrees with the button.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { renderScreen } from '@/shell/testing/renderScreen';

const getHint = () => screen.queryByText(/Russia.*\+7 999 999 99 99/);

test.each([
  ['another country', '+998 90 123 45 67', true],
  ['another country with the same code', '+7 701 123 45 67', true],
  ['a flat', '8 495 123 45 67', true],
  ['a mobile phone, not yet complete', '8 900 123', false],
  ['a mobile phone', '8 900 123 45 67', false],
])('whoever types the number of %s', async (_case, number, isHintWanted) => {
  await renderScreen('Phone');
  const field = await screen.findByRole('textbox');
  await userEvent.type(field, number);
  await waitFor(() => expect(Boolean(getHint())).toBe(isHintWanted));

  // With consent given, only the number can hold the button back, and then the hint must say so.
  // The incomplete number, which had no hint while being typed, needs one by now.
  await userEvent.click(screen.getByRole('checkbox'));
  await waitFor(() => {
    const mayGoOn = screen.getByRole('button', { name: 'Continue' }).ariaDisabled !== 'true';
    expect(Boolean(getHint())).toBe(!mayGoOn);
  });
});
