/*
 * Checks the arithmetic and printing of clock times, closed days and true instants. The first
 * group runs inside `describeInTimeZones`, because a city's clock time must come out the same
 * wherever the phone is, while an instant must follow the phone. The tests after that group cover
 * texts, limits and unreadable input. Those that depend on the present moment freeze it with
 * `setNow` before they call the code.
 */
import {
  addDays,
  addMonths,
  addMonthsWithin,
  atHour,
  cityToday,
  formatDateWithMonthNames,
  formatDateWithoutTime,
  monthsBetween,
  toUnixSeconds,
} from './days';
import { checkForHolidays, isNewYearHolidays, renderHolidayDates } from './holidays';
import { checkTime, formatDate, formatMomentWithTime, getDateWithOffset } from './phoneTime';
import { checkPriorityRentAvailability, isProlongationSubscription } from './rentEligibility';
import { describeInTimeZones } from './testing/describeInTimeZones';
import { getNumberOfDaysToPrepareCar } from './workingHours';

// Without this a frozen date would leak into the next test that reads the clock.
afterEach(() => jest.useRealTimers());
/**
 * A text with "Z" or an offset fixes one instant; one without either is read in the phone's zone,
 * which the test of the next booking relies on.
 */
const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });

describeInTimeZones((zone) => {
  test.each([
    ['a day', '2026-03-10'],
    ['a day as a date', new Date('2026-03-10')],
    ["a rent's start, as the backend writes it", '2026-03-10T00:00:00.000Z'],
    ["the last hour of a city's day", '2026-03-10T23:59:00+10:00'],
  ])('%s is printed as it is written', (_what, time) => {
    // Only the numbers as written count: 23:59 at +10:00 is 13:59 in UTC, yet the offset is
    // dropped and the day stays the 10th.
    expect(formatDateWithoutTime(time)).toBe('10.03.2026');
    expect(formatDateWithMonthNames(time, 'en')).toBe('10 March 2026');
    // False means closed. The time is cut to its day before the list is searched, so the list must
    // hold bare days.
    expect(checkForHolidays(time, ['2026-03-10'])).toBe(false);
    expect(checkForHolidays(time, ['2026-03-09', '2026-03-11'])).toBe(true);
  });

  test("today is the city's day", () => {
    setNow('2026-03-09T21:30:00Z');
    // 21:30 in UTC is 00:30 on the 10th three hours to the east, and 16:30 on the 9th five hours
    // to the west.
    expect([cityToday(0), cityToday(3), cityToday(-5)]).toEqual(['2026-03-09', '2026-03-10', '2026-03-09']);
  });

  test("a chosen hour is an hour on the city's clocks", () => {
    // A bare day counts from its midnight, which at +3 is 21:00 UTC on 9 March.
    expect(toUnixSeconds('2026-03-10', 3)).toBe(1773090000);
    expect(toUnixSeconds(atHour('2026-03-10', 9), 7)).toBe(Date.UTC(2026, 2, 10, 2) / 1000);
  });

  // Clocks in New York change on 8 March and 1 November.
  test.each([
    ['days over a change of the clocks', addDays('2026-03-07', 2), '2026-03-09'],
    ['days back over the new year', addDays('2026-01-01', -1), '2025-12-31'],
    ['days to a time, which keeps its hour', addDays('2026-10-31T10:00', 2), '2026-11-02T10:00'],
    ['a month that runs over', addMonths('2026-01-31', 1), '2026-03-03'],
    ['a month that runs over in a leap year', addMonths('2028-01-31', 1), '2028-03-02'],
    ['a year after 29 February', addMonths('2028-02-29', 12), '2029-03-01'],
    ['a month that ends early', addMonthsWithin('2026-01-31', 1), '2026-02-28'],
    ['months over the new year', addMonthsWithin('2026-11-30', 3), '2027-02-28'],
  ])('adds %s', (_what, sum, expected) => {
    // The sums were already worked out when the table was built; here they are only compared.
    expect(sum).toBe(expected);
  });

  test.each([
    ['2026-01-15T10:00:00Z', '2026-11-15T10:00:00Z', 10, true],
    ['2026-01-15T10:00:00Z', '2026-11-30T09:00:00Z', 10.5, true],
    ['2026-01-15T10:00:00Z', '2026-12-15T10:00:00Z', 11, false],
    ['2026-01-31T00:00:00Z', '2026-02-28T00:00:00Z', 1, true],
    ['2026-03-15T00:00:00Z', '2026-02-15T00:00:00Z', -1, true],
  ])('from %s to %s are %d months', (start, end, months, canBeProlonged) => {
    // Within 0.05. In the second row ten whole months reach 15 November 10:00, and the 14.96 days
    // left of a 30-day month add about 0.5.
    expect(monthsBetween(start, end)).toBeCloseTo(months, 1);
    expect(isProlongationSubscription(start, end)).toBe(canBeProlonged);
  });

  test.each([
    ['08:59', 2],
    ['09:00', 1],
    ['19:59', 1],
    ['20:00', 2],
  ])('at %s in the city a car is ready in %d days', (time, days) => {
    // The offset in the text matches the 3 passed below, so the frozen moment is the given time on
    // that city's clocks.
    setNow(`2026-03-10T${time}:00+03:00`);
    expect(getNumberOfDaysToPrepareCar(3)).toBe(days);
  });

  test.each([
    ['00:00', true],
    ['00:01', false],
  ])(
    "at %s on the phone's clock, four days before a rent ends, the next car can be booked: %s",
    (time, isPossible) => {
      // No offset here, so the time is the phone's own. At 00:00 exactly four days are left until
      // the 14th begins, a minute later fewer.
      setNow(`2026-05-10T${time}`);
      expect(checkPriorityRentAvailability(true, '2026-05-14', 'FirstYearTogetherPromo')).toBe(isPossible);
      expect(checkPriorityRentAvailability(true, '2026-05-14', 'HalfYearTogetherPromo')).toBe(false);
      expect(checkPriorityRentAvailability(false, '2026-05-14', 'FirstYearTogetherPromo')).toBe(false);
    },
  );

  test("an instant is shown by the phone's clock", () => {
    // A zone that has no entry here fails at once, since undefined can't be taken apart. New York
    // is already on summer time, four hours behind UTC.
    const [date, time] = {
      UTC: ['10.03.2026', '10.03.2026 21:05'],
      'Europe/Moscow': ['11.03.2026', '11.03.2026 00:05'],
      'America/New_York': ['10.03.2026', '10.03.2026 17:05'],
    }[zone];
    expect(formatDate('2026-03-10T21:05:30Z')).toBe(date);
    expect(formatMomentWithTime(Date.UTC(2026, 2, 10, 21, 5, 30) / 1000)).toBe(time);
    // A bare day must not move: read as an instant, UTC midnight would be the evening of the 9th
    // in New York.
    expect(formatDate('2026-03-10')).toBe('10.03.2026');
  });

  test.each([
    [3, '2026-03-11T00:05:00+03:00'],
    [-210, '2026-03-10T17:35:00-03:30'],
    ['+05:30', '2026-03-11T02:35:00+05:30'],
  ])('an instant can be written at the offset %s', (offset, text) => {
    // The small number stands for hours, -210 for minutes (three and a half hours back), and a
    // text gives the offset itself.
    expect(getDateWithOffset('2026-03-10T21:05:00Z', offset)).toBe(text);
    expect(formatDateWithoutTime(getDateWithOffset('2026-03-10T21:05:00Z', offset, true))).toBe(
      formatDateWithoutTime(text),
    );
  });
});

test.each([
  ['ru', ['2026-12-30', '2026-12-31', '2027-01-01'], '30, 31 декабря 1 января ', '2 января'],
  ['en', ['2026-01-07', '2026-01-08'], '7, 8 of January ', '9 of January'],
  ['ru', ['2026-12-31'], '31 декабря ', '1 января'],
  ['en', ['2026-02-23', '2026-03-08', '2026-03-09'], '23 of February 8, 9 of March ', '24 of February'],
])('names closed days in %s', (lang, dates, allDates, finishDate) => {
  // With no pressed day the search for an open one starts at the first closed day, so 23 February
  // gives the 24th though March has closed days too. Each month's group ends with a space, also
  // the last.
  expect(renderHolidayDates(dates, lang)).toEqual({ allDates, finishDate });
});

test('the first open day comes after the closed one that was pressed', () => {
  const dates = ['2026-02-23', '2026-03-08', '2026-03-09'];
  // The search starts at 8 March, finds the 9th closed as well and stops at the 10th.
  expect(renderHolidayDates(dates, 'en', '2026-03-08')?.finishDate).toBe('10 of March');
});

test.each([
  [['2026-01-01', '2026-01-08'], true],
  [['2026-01-02', '2026-01-08'], false],
  [['2026-05-01', '2026-05-09'], false],
  [[], null],
])('closed days %j are New Year holidays: %s', (dates, areNewYear) => {
  // Both ends count: the first day must be the 1st and the last must fall in January. An empty
  // list gives null, not false.
  expect(isNewYearHolidays(dates)).toBe(areNewYear);
});

test('a missing or unreadable date takes no screen down', () => {
  // Unreadable numbers make an invalid date, whose `toISOString` would throw, so the formatters
  // must give an empty text before it comes to that.
  expect(formatDate('')).toBe('');
  expect(formatDate('soon')).toBe('');
  expect(formatDateWithMonthNames('soon')).toBe('');
  expect(formatDateWithoutTime('')).toBe('');
  expect(getDateWithOffset('soon', 3)).toBe('');
});

test.each([
  [599, false],
  [-601, true],
])('a phone clock %d seconds off is wrong: %s', (seconds, isWrong) => {
  setNow('2026-03-10T12:00:00Z');
  // The frozen clock makes `Date.now()` here and the present moment inside `checkTime` the same,
  // so the difference is exact. The time is passed in seconds.
  expect(checkTime(Date.now() / 1000 + seconds)).toBe(isWrong);
});
