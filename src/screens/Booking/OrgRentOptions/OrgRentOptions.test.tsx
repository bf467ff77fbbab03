/*
 * Books a company's rent through the screen and the store, with the service's answers set for each
 * case. `book` opens the options page, adds options and presses Continue; the tests then look at
 * the route, the profile and the requests that were sent. The cases differ in what the session
 * request answers and in which rents are listed afterwards, because the booking is judged by both.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { CatalogModel } from '@/api/catalog';
import type { FreedomDealership } from '@/api/dealerships';
import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { setClock } from '@/base/testing/setClock';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { store } from '@/store/store';

/**
 * Has no `max_count`, so it can be added once, while the brush below can be added up to three
 * times.
 */
const tinting = { _id: 'a', name: 'CAR_TINTED', cost: 4500 };
const brush = { _id: 'b', name: 'CLEANING_BRUSH', cost: 100, max_count: 3 };
const session = 'organization1/createSession';
/**
 * A rent just created, with car 8 where car 9 was offered. `olderRent` has another status, so it
 * must not be mistaken for the new one.
 */
const rent = { type_order: 'freedom_organization', vehicle_id: 8, status_session: ['CREATED'] };
const olderRent = { ...rent, vehicle_id: 7, status_session: ['PROLONGED'] };

/**
 * Waits until the button is enabled, since a click on a disabled one would do nothing and the test
 * would fail later, far from the cause.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toHaveProperty('disabled', false));
  await userEvent.click(button);
}

/**
 * `answer` may also be a function, which lets a case lose the connection or act while the request
 * is under way.
 */
async function book(answer: unknown, rents: object[] = []) {
  const { sent } = await renderScreen('OrgRentOptions', {
    params: {
      model: { model: 'Dorna' } as CatalogModel,
      engine: { enum: 'comfort' } as OrgEngine,
      color: { hex: '#FF0000' } as OrgColor,
      park: { enum: 'center' } as FreedomDealership,
      selectedFrom: '2026-03-01',
      selectedTill: '2027-03-01',
    },
    answers: {
      'freedom/getOptionScreen': { vehicle: { last_id: 9 }, options: [tinting, brush], month_price: 30_000 },
      [session]: answer,
      'driving/getActiveDrivings': rents,
    },
    actions: [login({ accessToken: 'token' })],
  });
  // One tinting and two brushes: the request is expected to list the brush twice rather than with
  // a count.
  await press('Add: Tinted windows');
  await press('Add: Cleaning brush');
  await press('Add: Cleaning brush');
  await press('Continue');
  return sent;
}

/**
 * Moves to the catalogue while the booking is still running. That route's name begins with "Org"
 * too, so the customer is still led on to RentStart.
 */
function answerAfterGoingBack() {
  NavigationService.resetRoot('OrgCatalogue');
  return { status: 'ok' };
}

const getRoute = () => _navigator.getCurrentRoute()?.name;
beforeEach(() => {
  setClock('2026-03-01T12:00Z');
  hideScreens(['OrgRentOptions']);
});

// The last column is the car expected in the profile: 8 where a newly created rent is listed,
// otherwise the offered 9. In the third case the session request has no answer at all, and the
// listed rent alone proves the booking.
test.each([
  ['answers', { status: 'ok' }, [], 9],
  ['gives another car of the kind', { status: 'ok' }, [{ ...olderRent, status_session: null }, rent], 8],
  ['has booked, but its answer is lost', loseConnection, [olderRent, rent], 8],
  ['answers who has gone back', answerAfterGoingBack, [], 9],
])('a company’s rent is booked once: the service %s', async (_case, answer, rents, vehicleID) => {
  const sent = await book(answer, rents);
  await waitFor(() => expect(getRoute()).toBe('RentStart'));
  expect(store.getState().profile).toMatchObject({ vehicleID, isRentWait: true });
  // However the rent was confirmed, exactly one session request may have gone out.
  expect(sent.filter(({ method }) => method === session).map(({ params }) => params)).toEqual([
    {
      method: session,
      date_start: '2026-03-01',
      model: 'Dorna',
      engine: 'comfort',
      color: '#FF0000',
      transport_park: 'center',
      options: [tinting, brush, brush],
    },
  ]);
});

test('a rent whose answer came too late is found by the next press', async () => {
  // The first press gets no answer and finds no rent, so it fails. The second is refused, but the
  // list then holds car 9, the offered one, which counts as booked.
  const answers = [loseConnection, () => refusal(400, 'session_already_exists')];
  const rents: object[] = [];
  await book(() => answers.shift()!(), rents);
  await screen.findByText('Something went wrong.');
  rents.push({ ...rent, vehicle_id: 9 }); // the offered car
  await press('Continue');
  await waitFor(() => expect(getRoute()).toBe('RentStart'));
});

test('a company that comes after the first day chooses another', async () => {
  // One day after `selectedFrom`. The day is checked before anything is sent, hence no session
  // request.
  setClock('2026-03-02T12:00Z');
  const sent = await book({ status: 'ok' });
  await waitFor(() => expect(getRoute()).toBe('OrgRentCalendar'));
  expect(sent.map(({ method }) => method)).not.toContain(session);
});

// An existing session is recognised by its message, whether the code is 400 or 500. In the second
// case the listed rent has car 8, not the offered 9, so the refusal stands. In the last one the
// only rent is an older one, which does not prove that the lost order went through.
test.each([
  ['there is a rent already', { code: 400, message: 'session_already_exists' }, 'Session has already begun'],
  [
    'there is one, by another code',
    { code: 500, message: 'session_already_exists' },
    'Session has already begun',
    [rent],
  ],
  ['the car is taken', refusal(409, 'The car has been taken'), 'Already reserved'],
  ['the order is lost', loseConnection, 'Something went wrong.', [olderRent]],
])('a rent that did not come about says why: %s', async (_case, answer, word, rents: object[] = []) => {
  await book(answer, rents);
  expect(await screen.findByText(word)).toBeTruthy();
  expect(getRoute()).toBe('OrgRentOptions');
});
