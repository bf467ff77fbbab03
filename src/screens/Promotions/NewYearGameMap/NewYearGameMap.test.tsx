/*
 * Renders the map screen with a game status already in the store and with answers looked up by
 * day, then presses markers, days and the retry button and reads what is shown. Selected places
 * are read back as text rows, so the tests cover the way from the raw answer through the selection
 * to the list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { NewYearGameDayStatistic } from '@/api/newYearGame';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { getGameStatus } from '@/store/newYearGame/newYearGameActions';
import { newYearGameInitialState } from '@/store/newYearGame/newYearGameSlice';

/**
 * The game starts on 28.12 and is at day 3, so 28.12 to 30.12 can be pressed and 30.12 is open at
 * first.
 */
const status = {
  ...newYearGameInitialState.status,
  userName: 'Anna',
  currentDay: 3,
  gameStart: Date.UTC(2026, 11, 28, 9) / 1000,
};

/** `answers` by day. */
const open = (answers: Record<string, unknown>) =>
  renderScreen('NewYearGameMap', {
    actions: [getGameStatus.fulfilled(status, '')],
    answers: { 'nest-carvesta/new-year-promo/get-statistic': ({ day }: { day: string }) => answers[day] },
  });

/**
 * Number and violation are separate texts in one row, so the parent's text joins them without a
 * space, as in "#2Speeding".
 */
const getRows = () => screen.queryAllByText(/^#\d/).map(({ parentElement }) => parentElement?.textContent);

test('a place tells what went wrong there, until it is pressed again or another day is chosen', async () => {
  const day: NewYearGameDayStatistic = {
    track: [
      { lat: 55.7, lng: 37.6 },
      { lat: 55.8, lng: 37.7 },
    ],
    violation: [
      { lat: 55.7, lng: 37.6, violations: { sharpBraking: 1, sharpTurnLeft: 1, highSpeed: 0 } },
      { lat: 55.8, lng: 37.7, violations: { highSpeed: 1 } },
    ],
    dayPoint: 21,
    driverStatus: 'good_driver',
    progressPoint: 3,
  };
  await open({ 3: day, 2: { ...day, dayPoint: 5 } });
  expect(await screen.findByText('Good driver, 21 points')).toBeTruthy();

  fireEvent.click(await screen.findByTestId('marker-identifier-0'));
  // highSpeed is 0 at this place and gets no row. The turn comes before the braking although the
  // answer names them the other way round.
  expect(getRows()).toEqual(['#1Sharp left turn', '#1Hard braking']);
  fireEvent.click(screen.getByTestId('marker-identifier-1'));
  expect(getRows()).toEqual(['#2Speeding']);
  fireEvent.click(screen.getByTestId('marker-identifier-1'));
  // The sheet fades out, so its rows may outlast the press for a moment.
  await waitFor(() => expect(getRows()).toEqual([]));

  // Something has to be selected before the day changes, or the empty list at the end would prove
  // nothing.
  fireEvent.click(screen.getByTestId('marker-identifier-0'));
  await press('29.12');
  expect(await screen.findByText('Good driver, 5 points')).toBeTruthy();
  expect(getRows()).toEqual([]);
});

test('places that lie on each other are listed together from near by', async () => {
  const here = { lat: 55.7, lng: 37.6 };
  // A place without a position is dropped before the numbering, so the two that remain are #1 and
  // #2, not #2 and #3.
  const inTunnel = { lat: null, lng: null };
  const violation = [
    { ...inTunnel, violations: { sharpBraking: 1 as const } },
    { ...here, violations: { sharpTurnLeft: 1 as const, highSpeed: 1 as const } },
    { ...here, violations: { offRoadSensor: 1 as const } },
  ];
  await open({ 3: { track: [here, inTunnel, { lat: 55.7003, lng: 37.6003 }], violation } });
  const rows = ['#1Sharp left turn', '#1Speeding', '#2Off-road driving'];
  // The press is part of the retry, since getByTestId throws as long as no cluster is on the map.
  await waitFor(() => {
    fireEvent.click(screen.getByTestId(/marker-cluster/));
    expect(getRows()).toEqual(rows);
  });
});

test('a day that could not be read can be asked for again, and keeps nobody from the others', async () => {
  // Day 1 has points only: its missing lists count as empty, and its missing status is shown as a
  // great driver.
  const answers: Record<string, unknown> = { 3: { code: 500, message: 'Broken' }, 1: { dayPoint: 4 } };
  await open(answers);
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  await press('28.12');
  expect(await screen.findByText('Great driver, 4 points')).toBeTruthy();
  await press('30.12');
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  // The answer is looked up for each request, so changing the object is enough for the retry to
  // succeed.
  answers[3] = { dayPoint: 6 };
  await press('Try again');
  expect(await screen.findByText('Great driver, 6 points')).toBeTruthy();
  expect(screen.getByRole('button', { name: '31.12' })).toHaveProperty('disabled', true);
});
