/*
 * Sends a chosen hour from the registration screen and checks what the customer gets to see for
 * each way the service may respond. The prepared answers change once the booking request has
 * arrived, so the lookups before and after it can differ. Where a second booking would do harm,
 * the requests themselves are counted.
 */
import { screen, waitFor } from '@testing-library/react';

import type { Driving } from '@/api/driving';
import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setTireCar, setTireDate, setTireRent, setTireTime } from '@/store/tireFitting/tireFittingSlice';

const SCHEDULE = 'nest-carvesta/tirefit/schedule/rent';
const time = '2026-10-12T07:00:00.000Z';
/**
 * With `dealerTz` 3, 07:00 UTC is the "10:00" that the time screen offers.
 */
const slot = (dateTime: string, availability: boolean) => ({ dateTime, availability, dealerTz: 3 });
const appointmentAt = (preDate: string) => ({
  isEnabled: true,
  appointments: [{ ticket: { id: 't', status: 'CREATED', metadata: { preDate } } }],
});

/**
 * No appointment, which is known for certain. A refused lookup is a different case: it leaves the
 * question open.
 */
const nothing = { isEnabled: true, appointments: [] };

/** 12 October, 10:00 in Moscow has been chosen. Once it has been sent, the rent has the appointments `after`. */
async function openRegistration(make: unknown, after: object, slots: object[] = [slot(time, true)]) {
  // Set as soon as the booking request arrives, before its answer is made. So even with
  // `loseConnection` the lookups that follow get `after`.
  let hasBeenSent = false;
  const { sent } = await renderScreen('TireFittingRegistration', {
    actions: [
      login({ accessToken: 'token' }),
      setTireRent('rent'),
      setTireCar({ _id: 'rent' } as Driving),
      setTireDate('2026-10-12'),
      setTireTime(time),
    ],
    answers: {
      [SCHEDULE]: Response.json(slots),
      [`${SCHEDULE}/appointments`]: () => (hasBeenSent ? after : nothing),
      [`${SCHEDULE}/make`]: () => {
        hasBeenSent = true;
        return typeof make === 'function' ? make() : make;
      },
    },
  });
  const countBookings = () => sent.filter(({ method }) => method === `${SCHEDULE}/make`).length;
  return { sent, countBookings };
}

// The store holds the time with milliseconds, but the request must carry it without them.
test('the chosen instant is booked', async () => {
  const { sent } = await openRegistration(new Response(null, { status: 201 }), appointmentAt(time));
  await press('Continue');
  expect(await screen.findByText('Your request has been sent')).toBeTruthy();
  expect(sent.find(({ method }) => method === `${SCHEDULE}/make`)?.params.datetime).toBe(
    '2026-10-12T07:00:00Z',
  );
});

// The record writes the instant without ".000", the choice has it. They match because instants are
// compared, not texts.
test('a booking whose answer was lost counts, and is not made again', async () => {
  const { countBookings } = await openRegistration(loseConnection, appointmentAt('2026-10-12T07:00:00Z'));
  await press('Continue');
  expect(await screen.findByText('Your request has been sent')).toBeTruthy();
  expect(countBookings()).toBe(1);
});

// The second press looks the appointment up before booking. That lookup is refused as well, so it
// stops there and the count stays at 1.
test('after a lost answer nothing is sent again as long as nobody knows what came of it', async () => {
  const { countBookings } = await openRegistration(loseConnection, refusal(500, 'Broken'));
  await press('Continue');
  await press('OK');
  await press('Continue');
  await press('OK');
  expect(countBookings()).toBe(1);
});

// One of the two hours is still free, so the day isn't full and the customer goes back to the
// hours, not to the days. 09:00 UTC is shown as 12:00.
test('an hour that somebody else has taken leads to those that are left', async () => {
  const left = [slot(time, false), slot('2026-10-12T09:00:00.000Z', true)];
  await openRegistration(refusal(409, 'Taken'), nothing, left);
  await press('Continue');
  expect(await screen.findByText('This time has just been taken')).toBeTruthy();
  await press('Select another time');
  expect((await screen.findByRole('radio', { name: '10:00' })).getAttribute('aria-disabled')).toBe('true');
  expect(screen.getByRole('radio', { name: '12:00' })).toBeTruthy();
});

// The appointment found is on the 20th, not the chosen 12th, so it can't be the one just asked
// for.
test('whoever has an appointment already sees it', async () => {
  await openRegistration(refusal(400, 'There is one'), appointmentAt('2026-10-20T07:00:00Z'));
  await press('Continue');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['TireFittingMain']));
  expect(await screen.findByText('20.10.2026')).toBeTruthy();
});
