/*
 * Renders `RentHistory` inside the application's providers with a prepared answer for its one
 * request, then checks order, badges, dates, documents and failure. `show` does the setting up for
 * each test, and the tests wait with `findBy…` because the answer comes asynchronously.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import type { RentHistoryItem } from '@/api/rentHistory';
import { answerWith } from '@/api/testing/answerWith';
import { connect } from '@/shell/connect';
import { RootProviders } from '@/shell/RootProviders';

import { RentHistory } from './RentHistory';

/**
 * The base that tests spread and override. Its status earns no badge, so any badge seen comes from
 * an override.
 */
const rent: RentHistoryItem = {
  _id: '1',
  typeOrder: 'freedom',
  dateStart: '2026-03-10T09:00:00Z',
  dateEnd: '2026-04-10T09:00:00Z',
  status_session: 'END_SESSION',
};

/**
 * The answer has to be in place before anything renders. It returns the `navigate` mock, so a test
 * can see where a press led.
 */
function show(rents: unknown) {
  answerWith({ 'reservationSession/history': rents });
  connect();
  const navigate = jest.fn();
  render(
    <RootProviders>
      <RentHistory navigation={{ navigate }} />
    </RootProviders>,
  );
  return navigate;
}

afterEach(() => jest.restoreAllMocks());

test('current rents come first, then the latest, each with the one badge that fits', async () => {
  show([
    { ...rent, model: 'Ended' },
    { ...rent, model: 'Cancelled', dateStart: '2026-05-01T09:00:00Z', status_session: 'CANCEL' },
    { ...rent, model: 'Shared', dateStart: '2026-04-01T09:00:00Z', isAdditionalDriver: true },
    { ...rent, model: 'Booked', isActive: true, status_session: 'CREATED' },
  ]);
  await screen.findByText('Booked');
  const shown = screen.getAllByText(
    /^(Ended|Cancelled|Shared|Booked|Upcoming.*|Canceled|Current.*|Add. driver)$/,
  );
  // The active rent leads although it starts on 10 March like the ended one; the others follow
  // from May to March.
  expect(shown.map(({ textContent }) => textContent)).toEqual([
    'Upcoming subscription',
    'Booked',
    'Canceled',
    'Cancelled',
    'Add. driver',
    'Shared',
    'Ended',
  ]);
  // Three for four rents: the shared one has no box of documents.
  expect(screen.getAllByText('Documents')).toHaveLength(3);
});

test('a rent begins on the day it was in the customer’s city, also before the cities have come', async () => {
  // 21:00 UTC on the 9th is already the 10th in a city three hours ahead.
  show([{ ...rent, dateStart: '2026-03-09T21:00:00Z' }]);
  expect(await screen.findByText('10.03.2026 — 10.04.2026')).toBeTruthy();
});

test('a document opens under its name', async () => {
  const navigate = show([{ ...rent, documents: [{ typeDoc: 'vech_acc_act', url: '/act.pdf' }] }]);
  fireEvent.click(await screen.findByText('Documents'));
  fireEvent.click(screen.getAllByRole('link')[0]);
  expect(navigate).toHaveBeenCalledWith('OpenLink', {
    url: expect.stringMatching(/api\/pmobile\/act\.pdf$/),
    title: 'Vehicle Acceptance Act',
  });
});

test('a history that did not come is not an empty one', async () => {
  // An answer that is no list must lead to the offer of another try, not to the text for an empty
  // history.
  show({ code: 500 });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();
});
