/*
 * Presses a rent in the list and checks which screens are open afterwards. The first test holds
 * back one request, so that a document can be opened while the switch is still under way, and also
 * checks the car in the store and the payer types sent. The second varies who drives a rent that
 * has its next part booked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

const rent = {
  vehicle_id: 8,
  session_id: 'company',
  type_order: 'freedom_organization',
  status_session: ['STARTED'],
  date_start: '2026-03-10T09:00:00Z',
  date_end: '2026-04-10T09:00:00Z',
};
const driving = {
  type_order: 'freedom_organization',
  status_session: 'STARTED',
  vehicle: { model: 'Dorna' },
};

beforeEach(() => hideScreens(['SwitchDrivingList']));
afterEach(() => jest.restoreAllMocks());

// In the last row 'org' has already gone out when the document opens, so 'person' follows to put
// back the payer of car 7, which is not in the list.
test.each([
  ['waits for it', 'getDriving', false, ['RentGoing'], 8, ['org']],
  ['reads a document by then', 'getDriving', true, ['SwitchDrivingList', 'OpenLink'], 7, []],
  ['opens one at the last', 'setType', true, ['SwitchDrivingList', 'OpenLink'], 7, ['org', 'person']],
])('who has pressed a company’s rent and %s', async (_case, slow, isReading, routes, vehicleID, payers) => {
  // Set once the chosen request is held, and so also the sign that the hold is used up: a second
  // `client/setType` goes straight through.
  let answer: (() => void) | undefined;
  const { sent } = await renderScreen('SwitchDrivingList', {
    actions: [setVehicleID(7)],
    answers: {
      'driving/getActiveDrivings': [rent],
      'driving/getDriving': () => driving,
      'reservationSession/history': [
        {
          _id: 'company',
          typeOrder: 'freedom_organization',
          dateStart: rent.date_start,
          dateEnd: rent.date_end,
          documents: [{ typeDoc: 'vech_acc_act', url: '/act.pdf' }],
        },
      ],
      'client/setType': {},
    },
  });
  // The model comes from `driving/getDriving` alone, so the row's own details are in by now and
  // the hold set up below cannot catch that call.
  await screen.findByText('Dorna');
  await press('Documents');
  const document = await screen.findByRole('link');
  const fetch = jest.mocked(globalThis.fetch).getMockImplementation()!;
  jest.mocked(globalThis.fetch).mockImplementation(async (...call) => {
    if (!answer && String(call[0]).endsWith(slow)) await new Promise<void>((resolve) => (answer = resolve));
    return fetch(...call);
  });
  fireEvent.click(screen.getByText('Dorna'));
  await waitFor(() => expect(answer).toBeDefined());
  if (isReading) fireEvent.click(document);
  await act(async () => answer?.());
  await waitFor(() => expect(getOpenRoutes()).toEqual(routes));
  // When a document is read, the expected routes can be open before the switch has finished, and
  // the check above passes at once. The pause lets a late change of car or payer show itself.
  await act(() => new Promise((goOn) => setTimeout(goOn, 100)));
  expect(store.getState().profile.vehicleID).toBe(vehicleID);
  expect(sent.flatMap(({ method, params }) => (method === 'client/setType' ? params?.type : []))).toEqual(
    payers,
  );
});

// The announced next part takes the owner to `RentStart` although the rent is STARTED. For an
// additional driver it is left out, and STARTED leads to `RentGoing`.
test.each([
  ['owner', false, 'RentStart'],
  ['additional driver', true, 'RentGoing'],
])('a rent whose next part is booked, for its %s', async (_case, isAdditionalDriver, route) => {
  const status_session = ['STARTED', 'WAIT_PROLONGED_SESSION_START'];
  await renderScreen('SwitchDrivingList', {
    answers: {
      'driving/getActiveDrivings': [{ ...rent, status_session, isAdditionalDriver }],
      'driving/getDriving': { ...driving, isAdditionalDriver },
      'reservationSession/history': [],
      'client/setType': {},
    },
  });
  await press(/Dorna/);
  await waitFor(() => expect(getOpenRoutes()).toEqual([route]));
});
