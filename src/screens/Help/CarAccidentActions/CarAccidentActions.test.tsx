/*
 * Walks from the help page to the accident steps and back, checking what each press opens. The
 * opened addresses are read from the global phone object, in the order of the presses.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { INSURER_APP_WEB_SITE } from '@/base/contacts';
import { renderScreen } from '@/shell/testing/renderScreen';

test('one press on the help page leads to the steps, which call and lead to the insurer', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await renderScreen('SOS');
  await userEvent.click(await screen.findByText('What to do in case of a car accident?'));

  await userEvent.click(await screen.findByRole('button', { name: '112' }));
  await userEvent.dblClick(screen.getByRole('button', { name: 'Support' })); // calls once
  await userEvent.click(screen.getByRole('link', { name: 'Report an insured event through the app' }));
  // The last three also prove that the double click called once: a second support call would push
  // "tel:112" out of the first place.
  const [emergency, support, insurer] = phone.opened.slice(-3);
  expect(emergency).toBe('tel:112');
  expect(support).toMatch(/^tel:\d{11}$/);
  expect(insurer).toBe(INSURER_APP_WEB_SITE);

  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(await screen.findByRole('button', { name: 'Call to support' })).toBeTruthy();
});
