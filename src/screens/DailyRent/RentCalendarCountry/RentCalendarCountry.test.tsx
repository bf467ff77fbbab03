/*
 * Walks through the rent by the day as a customer does: choose the days, then the hour, and go on
 * to the map. Days are counted from today's date in the city and not on the device, which keeps
 * the names of the buttons right in whatever time zone the tests run. `open` starts on another
 * screen, so that the way back has somewhere to lead.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { addDays, cityToday, formatDateWithMonthNames } from '@/base/days';
import { describeInTimeZones } from '@/base/testing/describeInTimeZones';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { setUserCity, setUserTimezone } from '@/store/profile/profileSlice';
import { setPromoBonusMileage } from '@/store/promotions/promotionsSlice';

const KRASNOYARSK = 7;
const inDays = (count: number) => addDays(cityToday(KRASNOYARSK), count);
const nameDay = (count: number) => formatDateWithMonthNames(inDays(count), 'en');
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
const getRoute = () => _navigator.getCurrentRoute();

/**
 * Given answers replace the defaults, under which no day is closed and none is busy.
 */
async function open(answers: Record<string, unknown> = {}) {
  hideScreens(['RentCalendarCountry']);
  await renderScreen('SOS', {
    answers: { 'driving/getRestrictions': {}, 'country/getCalendar': [], ...answers },
    actions: [
      setUserCity('krasnoyarsk'),
      setUserTimezone(KRASNOYARSK),
      setPromoBonusMileage({ tariff: 'COUNTRY', bonusMileage: 100 }),
    ],
  });
  act(() => _navigator.navigate('RentCalendarCountry', { typeOrder: 'country' }));
}

describeInTimeZones(() => {
  test('the chosen days and the hour of the city lead to its dealerships', async () => {
    await open();
    await press(nameDay(4));
    // Two days after the start is too short. The day is announced as unavailable, yet it can be
    // pressed, and that opens the notice with the earliest end.
    await press(`${nameDay(6)}, unavailable`);
    // Cuts off the year, which the notice leaves out: "11 March 2026" becomes "11 March".
    const [earliest] = nameDay(7).split(/ (?=\d{4})/);
    expect(
      await screen.findByText(`Minimum subscription period - 3 days. The earliest end is ${earliest}.`),
    ).toBeTruthy();
    await press('OK');
    // The start has outlived the notice, so this press sets the end.
    await press(nameDay(7));
    expect(screen.getByText('1 050 km')).toBeTruthy();

    await press('Select the start time');
    expect(screen.getByText('Time of Krasnoyarsk (GMT +7)')).toBeTruthy();
    // One step up from 9, the first hour of that day, gives the 10:00 expected below for both
    // ends.
    fireEvent.keyDown(screen.getByRole('slider', { name: 'Start hour' }), { key: 'ArrowUp' });
    await press('Next');
    // The promotion's 100 km have become 300 for the three days.
    await waitFor(() =>
      expect(getRoute()).toMatchObject({
        name: 'RentMapModel',
        params: {
          selectedFrom: `${inDays(4)}T10:00`,
          selectedTill: `${inDays(7)}T10:00`,
          typeOrder: 'country',
          bonusMileage: 300,
        },
      }),
    );
  });
});

test('the months begin with the first week that has a free car', async () => {
  // Set before the screen opens, since it reads today's date while drawing. In Krasnoyarsk it is
  // 10:00 on the same day.
  jest.useFakeTimers({ now: new Date('2026-03-10T03:00:00Z') }); // Tuesday
  await open({ 'country/getCalendar': ['11', '12', '13', '14', '15'] });
  expect(await screen.findByRole('button', { name: '16 March 2026' })).toBeTruthy();
  // The 11th to the 15th are busy and the 10th is today, so the whole week up to Sunday is
  // dropped. The open end of the pattern would also catch "15 March 2026, unavailable".
  expect(screen.queryByRole('button', { name: /^15 March 2026/ })).toBeNull();
  jest.useRealTimers();
});

test('the way back from the hour leads to the days', async () => {
  await open();
  await press(nameDay(4));
  await press(nameDay(7));
  await press('Select the start time');
  act(_navigator.goBack);
  // With both ends set, a third day is a new start. The end is gone, and the button with it.
  await press(nameDay(5));
  expect(screen.queryByRole('button', { name: 'Select the start time' })).toBeNull();
  act(_navigator.goBack);
  expect(getRoute()?.name).toBe('SOS');
});

test('a closed day ends a rent, but begins none', async () => {
  await open({ 'driving/getRestrictions': { restrictedCountryDates: [inDays(4), inDays(7)] } });
  await screen.findByRole('button', { name: nameDay(3) }); // until then all days are pale
  await press(`${nameDay(4)}, unavailable`);
  expect(await screen.findByText('Dear Customers!')).toBeTruthy();
  await press('OK');
  await press(nameDay(3));
  await press(nameDay(7));
  expect(await screen.findByRole('button', { name: 'Select the start time' })).toBeTruthy();
});

test('without a network it says why no day can be chosen yet', async () => {
  phone.network.offline();
  await open();
  // Nothing is pressed after the network returns: the screen has to load again by itself, for
  // which the longer timeout leaves time.
  expect(await screen.findByText('No internet connection')).toBeTruthy();
  phone.network.online();
  expect(await screen.findByRole('button', { name: nameDay(4) }, { timeout: 3000 })).toBeTruthy();
});

test('without any free car there is nothing to choose', async () => {
  // All 31 day numbers are busy, which is over the limit of 30 for the notice.
  await open({
    'country/getCalendar': Array.from({ length: 31 }, (_, day) => String(day + 1).padStart(2, '0')),
  });
  expect(await screen.findByText('No cars available')).toBeTruthy();
  await press('OK');
  expect(getRoute()?.name).toBe('SOS');
});
