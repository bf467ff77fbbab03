/*
 * Checks that the page goes by what the car reports, not by which button was pressed. The first
 * test changes the reported lock while the page is open; the second lets the command fail in three
 * ways.
 */
import { screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';

/**
 * `sim_id` ends the address of a command, as in 'mta/manage/door/open/A'.
 */
const vehicle = { last_id: 7, model: 'Dorna', license: 'А123ВС77', sim_id: 'A' };

test('doors count as open once the car says so, and an unknown engine as off', async () => {
  // Read anew at each request for events, so a later change reaches the page with its next one.
  let isLocked = 1;
  const { sent } = await renderScreen('Zentrik', {
    params: { vehicle },
    answers: {
      'mta/car/lastEvents': () => [{ event: { ssc_carClosed_factory_control_panel: isLocked } }],
      'mta/manage/door/open/A': {},
    },
  });
  await screen.findByText('Doors are closed');
  await press('Open doors');
  await waitFor(() => expect(sent.at(-1)?.method).toBe('mta/manage/door/open/A'));
  // The command has been sent, but the car still reports 1, so the doors must not be shown as
  // open.
  expect(screen.queryByText('Doors are opened')).toBeNull();

  isLocked = 0;
  // Waits longer than the usual second, as the page has to ask the car again first.
  expect(await screen.findByText('Doors are opened', {}, { timeout: 4000 })).toBeTruthy();
  // The event says nothing of the engine, and the label offers to start it.
  expect(screen.getByRole('button', { name: /to warm up the engine/ })).toBeTruthy();
});

test.each([
  ['refused', { error: 'Refused' }, 'No connection to the car'],
  ['given up by the service', { error: 'Timeout command send' }, 'The car has not answered yet'],
  ['lost', loseConnection, 'The car has not answered yet'],
])('a command that was %s is no success', async (_case, answer, message) => {
  await renderScreen('Zentrik', {
    params: { vehicle, doorOpen: true },
    answers: { 'mta/manage/door/close/A': answer },
  });
  await press('Close doors');
  expect(await screen.findByText(message)).toBeTruthy();
  // The doors were given as open, and a failed command must leave them so.
  expect(screen.getByText('Doors are opened')).toBeTruthy();
});
