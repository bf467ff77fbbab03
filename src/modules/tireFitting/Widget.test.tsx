/*
 * Renders the screen of a running rent with prepared answers and checks when the tire fitting tile
 * appears and where it leads. The rent and vehicle ids are put into the store first, along with
 * any actions that imitate what was loaded before. A tile that becomes known late is held back
 * until the screen regains focus, so the tests leave for another screen and return before they
 * look for it.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, screen, waitFor } from '@testing-library/react';

import { NavigationService } from '@/navigation/NavigationService';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setSessionID, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';
import { setTireAppointment, setTireRent, setTireWidget } from '@/store/tireFitting/tireFittingSlice';

const driving = { _id: 'rent', type_order: 'freedom', vehicle: { last_id: 7, model: 'Harlow' } };
const title = 'Booking for a tire fitting';

const open = (appointments: unknown, known: UnknownAction[] = []) =>
  renderScreen('RentGoing', {
    actions: [setVehicleID(7), setSessionID('rent'), ...known],
    answers: {
      'driving/getDriving': driving,
      'nest-carvesta/tirefit/schedule/rent/appointments': appointments,
    },
  });

async function comeAgain() {
  await press('Drivers');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'DriverList']));
  act(() => NavigationService.goBack());
}

beforeEach(() => hideScreens(['RentGoing']));
afterEach(() => jest.restoreAllMocks());

test('a new offer waits for the next visit', async () => {
  // Filled in when the request is made, which lets the test choose the moment of the answer.
  let answer: (given: object) => void = () => undefined;
  await open(() => new Promise((resolve) => (answer = resolve)));
  expect(await screen.findByText('Harlow')).toBeTruthy();
  await act(async () => answer({ isEnabled: true }));
  // Real time for a late render: without it, the absence below could be checked too soon.
  await act(() => new Promise((go) => setTimeout(go, 50)));
  expect(screen.queryByText(title)).toBeNull();

  await comeAgain();
  expect(await screen.findByText(title)).toBeTruthy();
});

test('the appointment of another rent is not shown', async () => {
  // The stored ticket belongs to 'earlier', and 'rent' has none of its own, so the press must end
  // on the welcome page.
  await open({ isEnabled: true, appointments: [] }, [
    setTireRent('earlier'),
    setTireWidget({ isEnabled: true, title: 'booking_for_tire_fitting' }),
    setTireAppointment({ ticket: { id: 't', status: 'CREATED' } }),
  ]);
  await comeAgain();
  await press(title);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'TireFittingWelcome']));
});

test('what a booking left under way learns of another rent changes nothing here', async () => {
  await open({ isEnabled: true, appointments: [{ ticket: { id: 't', status: 'CREATED' } }] }, [
    setTireRent('rent'),
    setTireWidget({ isEnabled: true, title: 'booking_for_tire_fitting' }),
  ]);
  expect(await screen.findByText('CREATED')).toBeTruthy();
  // Asks for a rent other than the current one; the ticket on the screen must survive that.
  await act(() => store.dispatch(loadTireFitting('earlier')));
  expect(screen.getByText('CREATED')).toBeTruthy();
});
