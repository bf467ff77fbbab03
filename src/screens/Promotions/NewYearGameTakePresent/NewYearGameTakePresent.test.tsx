/*
 * Fills in and sends the winner's form, or gives the prize up, and checks what is sent, what is
 * shown and which routes are open afterwards. claim does the shared part up to the presses on the
 * button, and each test supplies the answers. Where the connection is lost, the answer of
 * check-status decides whether the step counts as done.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setVehicleID } from '@/store/profile/profileSlice';

const PROMO = 'nest-carvesta/new-year-promo';

/**
 * Answers given by a test come last and so replace the waiting status. The result is the list of
 * requests sent, which the caller can search.
 */
async function claim(answers: object) {
  hideScreens(['NewYearGameTakePresent']);
  const { sent } = await renderScreen('NewYearGameTakePresent', {
    actions: [setVehicleID(7)],
    answers: { [`${PROMO}/check-status/7`]: { status: 'WaitCompletion' }, ...answers },
  });
  // The insurance number is entered as bare digits; the form groups it, so that 112-233-445 95 is
  // sent.
  const fields = {
    'SNILS (insurance number)': '11223344595',
    'TIN (taxpayer number)': '500100732259',
    City: 'Moscow',
    'Street, house, apartment': 'Tverskaya, 1',
  };
  const button = await screen.findByRole('button', { name: 'Claim the prize' });
  for (const [name, value] of Object.entries(fields)) {
    // Checked before each field is filled, so the button has to stay locked until the last of the
    // four.
    expect(button.getAttribute('aria-disabled')).toBe('true');
    fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } });
  }
  fireEvent.click(button);
  // A second press right after the first must not send a second claim.
  fireEvent.click(button);
  return sent;
}

const hasWon = () => screen.findByText(/A courier will bring your prize/);

test('the prize is claimed once, and the way ends at the rents', async () => {
  const sent = await claim({ [`${PROMO}/get-gift`]: { status: 'ok' } });
  expect(await hasWon()).toBeTruthy();
  // Comparing with a list of one makes the test fail on a repeated claim as well as on a missing
  // one.
  expect(sent.filter(({ method }) => method.endsWith('get-gift'))).toEqual([
    expect.objectContaining({
      params: expect.objectContaining({ snils: '112-233-445 95', inn: '500100732259', city: 'Moscow' }),
    }),
  ]);
  fireEvent.click(screen.getByRole('button', { name: 'Great' }));
  // The form is no longer among the open routes, so going back can't lead to it.
  await waitFor(() => expect(getOpenRoutes()).toEqual(['HomeDrawer', 'SwitchDrivingList']));
});

test.each([
  ['a refused claim', () => refusal(500, 'Broken')],
  ['a claim that did not arrive', loseConnection],
])('%s is no success, and keeps the form', async (_case, answer) => {
  // The status stays at WaitCompletion here, so a lost answer is not taken for a success.
  await claim({ [`${PROMO}/get-gift`]: answer });
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  // What was entered is still there, and the winner can send it again without typing.
  expect(screen.getByDisplayValue('112-233-445 95')).toBeTruthy();
  expect(screen.queryByText(/A courier will bring your prize/)).toBeNull();
});

test('a claim whose answer alone was lost has succeeded', async () => {
  // The claim gets no answer, as in the test above, but the status is Complete, and that is enough
  // for the success window.
  await claim({
    [`${PROMO}/get-gift`]: loseConnection,
    [`${PROMO}/check-status/7`]: { status: 'Complete' },
  });
  expect(await hasWon()).toBeTruthy();
});

test('a prize is given up although the answer was lost', async () => {
  hideScreens(['NewYearGameTakePresent']);
  await renderScreen('NewYearGameTakePresent', {
    actions: [setVehicleID(7)],
    answers: {
      [`${PROMO}/cancel-promo`]: loseConnection,
      [`${PROMO}/check-status/7`]: { status: 'CanJoin' },
    },
  });
  // This press only opens the question; the next one confirms it and sends the refusal.
  await press('Give up the prize');
  await press('Give up');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['HomeDrawer', 'SwitchDrivingList']));
});
