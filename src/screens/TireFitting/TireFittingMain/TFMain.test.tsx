/*
 * Opens the appointment screen with a filled store and prepared answers for each request path,
 * then presses its buttons as a customer would. The outcome is read from the message shown and
 * from the last open route. The two tables set the answer to the request against what the
 * service's record says afterwards, because the screen falls back on that record when it gets no
 * yes.
 */
import { screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import type { TireFittingTicket } from '@/api/tireFitting';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setTireAppointment, setTireRent } from '@/store/tireFitting/tireFittingSlice';

/**
 * The two dates differ, so a test can tell which one is shown. With `tz` 3, 21:30 UTC on the 12th
 * is 00:30 on the 13th: the day has to move along with the hour.
 */
const ticket: TireFittingTicket = {
  id: 't',
  status: 'RECORD_CONFIRMED',
  metadata: { dealer: { tz: 3 }, preDate: '2026-10-11T07:00:00Z', actualDate: '2026-10-12T21:30:00Z' },
};
/**
 * The status stays `RECORD_CONFIRMED`, so it is the alert alone that makes this ticket count as
 * cancelled.
 */
const withAlert = { ...ticket, metadata: { ...ticket.metadata, alerts: [{ type: 'cancellationRequest' }] } };

beforeEach(() => hideScreens(['TireFittingMain']));
afterEach(() => jest.restoreAllMocks());

/**
 * The screen takes its ticket from the store, so `shown` is what it starts with. What the service
 * reports later goes into `answers`.
 */
const open = (shown: TireFittingTicket, answers: Record<string, unknown> = {}) =>
  renderScreen('TireFittingMain', {
    actions: [login({ accessToken: 'token' }), setTireRent('rent'), setTireAppointment({ ticket: shown })],
    answers,
  });

describeInTimeZones(() => {
  test('day and hour are those of the dealership', async () => {
    await open(ticket);
    expect(await screen.findByText('13.10.2026')).toBeTruthy();
    expect(screen.getByText('00:30*')).toBeTruthy();
  });
});

/**
 * Message and last route belong together: a failure leaves the customer on the screen, a success
 * takes them away from it.
 */
const failed = ['It seems that something went wrong.', 'TireFittingMain'] as const;
const cancelled = [/your request has been sent/, 'RentGoing'] as const;

// `answer` is the reply to the cancellation itself, `known` the ticket found by the reload after
// it. In the third row the reply is lost, yet the alert in `known` turns the result into a
// success.
test.each([
  ['the service refuses', refusal(500, 'Broken'), ticket, failed],
  ['the answer is lost, and so was the request', loseConnection, ticket, failed],
  ['the answer is lost, but the service knows of it', loseConnection, withAlert, cancelled],
  ['the service agrees', Response.json({}, { status: 201 }), withAlert, cancelled],
])('a cancellation counts only with the yes of the service: %s', async (_case, answer, known, end) => {
  const [message, lastRoute] = end;
  await open(ticket, {
    'nest-carvesta/tirefit/cancellation/t': answer,
    'nest-carvesta/tirefit/schedule/rent/appointments': {
      isEnabled: true,
      appointments: [{ ticket: known }],
    },
  });
  await press('Cancel entry');
  await press('Yes, I want to');
  // The text may stand there more than once, in the toast and in the hint on the page, so a query
  // for a single match could throw.
  await waitFor(() => expect(screen.queryAllByText(message)).not.toEqual([]));
  await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe(lastRoute));
});

// The last row gets no reply either, but the record says `REQUEST_CLOSED`, and that is enough to
// go on to the feedback.
test.each([
  ['the service says no', Response.json({ success: false }), ticket.status, 'TireFittingMain'],
  ['the answer is lost, and so was the request', loseConnection, ticket.status, 'TireFittingMain'],
  [
    'the answer is lost, but the service has closed it',
    loseConnection,
    'REQUEST_CLOSED',
    'TireFittingFeedback',
  ],
])('a request is closed only with the yes of the service: %s', async (_case, answer, status, lastRoute) => {
  // `isReadyForCancel` turns the button from giving up the entry into closing the application.
  await open(
    { ...ticket, metadata: { isReadyForCancel: true } },
    {
      'nest-carvesta/tirefit/cancell/t': answer,
      'nest-carvesta/tirefit/schedule/rent/appointments': {
        isEnabled: true,
        appointments: [{ ticket: { ...ticket, status } }],
      },
    },
  );
  await press('Close application');
  await press('Yes, you can');
  if (lastRoute === 'TireFittingMain') await press('OK');
  await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe(lastRoute));
});

// The text is awaited first, so that the missing button is checked on a page that has been drawn.
test('whoever has cancelled cannot do so again', async () => {
  await open(withAlert);
  expect(await screen.findByText(/your request has been sent/)).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Cancel entry' })).toBeNull();
});
