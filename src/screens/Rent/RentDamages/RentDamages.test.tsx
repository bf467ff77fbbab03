/*
 * Checks the inspection screen against scripted service answers: that a company's rent is started
 * by one request, and that a customer whose rent has changed meanwhile is led away. Each test sets
 * the vehicle first, as the screen's requests depend on it.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setVehicleID } from '@/store/profile/profileSlice';
import { browserPhone } from '@platform/browserPhone';

beforeEach(() => hideScreens(['RentDamages', 'Congratulations']));

// Each row holds the case, the answer to the start, the status the rent has afterwards and the
// text expected. Two rows lose the connection alike and differ in status: STARTED still ends in
// 'Done!', CHECKING in an error.
test.each([
  ['answers', { session: {} }, 'CHECKING', 'Done!'],
  ['has started it, but its answer is lost', loseConnection, 'STARTED', 'Done!'],
  ['answers nothing', loseConnection, 'CHECKING', 'Something went wrong.'],
  ['refuses', { code: 409, session: {} }, 'CHECKING', 'Something went wrong.'],
])('a company’s rent starts once: the service %s', async (_case, answer, status_session, outcome) => {
  // This object is shared: `startSession` changes its status before answering, so a later
  // `getDriving` reports the new state even if the start's answer was lost.
  const driving = { type_order: 'freedom_organization', status_session: 'CHECKING' };
  const { sent } = await renderScreen('RentDamages', {
    actions: [setVehicleID(7)],
    answers: {
      'driving/getDriving': () => driving,
      'driving/startSession': () => {
        driving.status_session = status_session;
        return typeof answer === 'function' ? answer() : answer;
      },
    },
  });
  // Two quick presses must still give one `startSession` request, which the last check counts.
  await userEvent.dblClick(await screen.findByRole('button', { name: 'Start subscription' }));
  expect(await screen.findByText(outcome)).toBeTruthy();
  expect(sent.filter(({ method }) => method === 'driving/startSession')).toHaveLength(1);
});

test.each([
  ['has declined the car by telephone', { message: 'session_not_found' }, 'Subscription canceled'],
  ['drives the car already', { type_order: 'freedom', status_session: 'STARTED' }, 'RentGoing'],
])('whoever %s is not kept at its inspection', async (_case, next, outcome) => {
  // The answers are used up in order: the first opens the inspection, the second meets the reload
  // on return.
  const rents = [{ type_order: 'freedom', status_session: 'CHECKING' }, next];
  await renderScreen('RentDamages', {
    actions: [setVehicleID(7)],
    answers: { 'driving/getDriving': () => rents.shift() },
  });
  await screen.findByRole('button', { name: 'Decline the car' });
  // Going to the background and back sets off the reload, so no press is needed.
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  // The outcome is either the name of the open route or a text on the screen, so both are tried.
  await waitFor(() => expect(getOpenRoutes()?.[0] === outcome || screen.queryByText(outcome)).toBeTruthy());
});
