/*
 * Checks the waiting text for rents before, at and after their start, with times counted from now.
 */
import type { DrivingStatus } from '@/base/rents';
import { appLanguageCode } from '@packages/localisation';

import { getWaitingRentText } from './getWaitingRentText';

const HOUR = 3_600_000;

// Part days are cut off: 30 hours ahead gives 1 day, 50 give 2, and 23 give none, so the car
// already waits.
test.each<[string, DrivingStatus[], number, string | undefined]>([
  ['begins tomorrow', ['CREATED'], 30, 'rent_will_begin_in остался 1\u00a0день'],
  ['begins in two days', ['CREATED'], 50, 'rent_will_begin_in осталось 2\u00a0дня'],
  ['begins today', ['CREATED'], 23, 'car_waits_for_starting_rent'],
  ['should have begun', ['CREATED'], -50, 'car_waits_for_starting_rent'],
  ['is extended', ['STARTED', 'WAIT_PROLONGED_SESSION_START'], -50, 'extend_subscribe'],
  ['runs', ['STARTED'], -50, undefined],
])('a rent that %s', (_case, statuses, hours, text) => {
  // The words for days are fetched without the `locale` argument, so the language has to be set
  // here as well.
  appLanguageCode.current = 'ru';
  const start = new Date(Date.now() + hours * HOUR).toISOString();
  const locale = { getLocale: (key: string) => key, lang: 'ru' };
  expect(getWaitingRentText({ status_session: statuses, date_start: start }, locale)).toBe(text);
});
