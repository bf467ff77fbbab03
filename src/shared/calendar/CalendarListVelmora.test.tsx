/*
 * Checks which three months the calendar opens with and that its day names change with the
 * language while it stays mounted. The store uses the app's real reducer, since the calendar reads
 * the time zone from it when no start date is given.
 */
import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { setUserTimezone } from '@/store/profile/profileSlice';
import { rootReducer } from '@/store/rootReducer';
import { LocalisationContext } from '@packages/localisation/LocalisationContext';
import { setDateLanguage } from '@packages/localisation/setDateLanguage';

import { CalendarListVelmora } from './CalendarListVelmora';

// This moment is 01:30 on 1 April at an offset of 3 hours, but 17:30 on 31 March at -5, so the
// first two cases must begin with different months.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-31T22:30:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['the month of the customer’s city', 3, undefined, ['April 2026', 'May 2026', 'June 2026']],
  ['where the day has not ended yet', -5, undefined, ['March 2026', 'April 2026', 'May 2026']],
  ['the month that a screen asks for', 3, '2026-08-10', ['August 2026', 'September 2026', 'October 2026']],
])('the calendar begins with %s', (_case, timezone, current, months) => {
  const store = configureStore({ reducer: rootReducer });
  store.dispatch(setUserTimezone(timezone));
  render(
    <Provider store={store}>
      <CalendarListVelmora current={current} />
    </Provider>,
  );
  // Comparing the whole list checks the order and also that no earlier month and no fourth one is
  // drawn.
  expect(screen.getAllByText(/^\w+ 2026$/).map(({ textContent }) => textContent)).toEqual(months);
});

test('an open calendar follows the language', () => {
  const store = configureStore({ reducer: rootReducer });
  // The language is set both for the dates and in the context, around the same store, so the
  // second call updates the open calendar.
  const speak = (lang: string) => {
    setDateLanguage(lang);
    return (
      <Provider store={store}>
        <LocalisationContext value={{ getLocale: (key) => key, lang }}>
          <CalendarListVelmora />
        </LocalisationContext>
      </Provider>
    );
  };
  const { rerender } = render(speak('en'));
  rerender(speak('ru'));
  // Finding the Russian Monday is not enough: a header left in English beside it is caught by the
  // next line.
  expect(screen.getAllByText('Пн')).not.toEqual([]);
  expect(screen.queryByText('Mon')).toBeNull();
});
