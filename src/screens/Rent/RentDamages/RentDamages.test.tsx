import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setVehicleID } from '@/store/profile/profileSlice';
import { browserPhone } from '@platform/browserPhone';

beforeEach(() => hideScreens(['RentDamages', 'Congratulations']));

test.each([
  ['answers', { session: {} }, 'CHECKING', 'Done!'],
  ['has started it, but its answer is lost', loseConnection, 'STARTED', 'Done!'],
  ['answers nothing', loseConnection, 'CHECKING', 'Something went wrong.'],
  ['refuses', { code: 409, session: {} }, 'CHECKING', 'Something went wrong.'],
])('a company’s rent starts once: the service %s', async (_case, answer, status_session, outcome) => {
  const { sent } = await renderScreen('RentDamages', {
    actions: [setVehicleID(7)],
    answers: {
      'driving/getDriving': { type_order: 'freedom_organization', status_session },
      'driving/startSession': answer,
    },
  });
  await userEvent.dblClick(await screen.findByRole('button', { name: 'Start subscription' }));
  expect(await screen.findByText(outcome)).toBeTruthy();
  expect(sent.filter(({ method }) => method === 'driving/startSession')).toHaveLength(1);
});

test('whoever has declined the car by telephone is not kept at its inspection', async () => {
  const rents = [{ type_order: 'freedom', status_session: 'CHECKING' }, { message: 'session_not_found' }];
  await renderScreen('RentDamages', {
    actions: [setVehicleID(7)],
    answers: { 'driving/getDriving': () => rents.shift() },
  });
  await screen.findByRole('button', { name: 'Decline the car' });
  act(() => {
    browserPhone.foreground.send('background');
    browserPhone.foreground.send('active');
  });
  expect(await screen.findByText('Subscription canceled')).toBeTruthy();
});
