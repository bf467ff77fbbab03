/*
 * Works the row of periods and its calendar as a customer would, and compares the periods reported
 * in Unix seconds. Names such as 'today' and 'confirm' are the translation keys themselves, which
 * stand for the texts here.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { LayerHost } from '../layers/LayerHost';
import { CalendarPicker } from './CalendarPicker';
import { formatUnixTime } from './formatUnixTime';

dayjs.extend(utc);

const DAY = 86_400;
/**
 * The presets are expected on the bounds of UTC days, whereas days from the calendar are local
 * ones.
 */
const today = dayjs.utc().startOf('day').unix();
/**
 * Ends at the last second of the day, 86,399 seconds after its start. The week below ends at the
 * very beginning of today instead.
 */
const yesterday = { dateStart: today - DAY, dateEnd: today - 1 };
const week = { dateStart: today - 7 * DAY, dateEnd: today };

function renderPicker() {
  const onPeriodSelect = jest.fn();
  render(
    <LayerHost>
      <CalendarPicker onPeriodSelect={onPeriodSelect} />
    </LayerHost>,
  );
  // `splice(0)` empties the record as it reads it, so each call returns only the periods reported
  // since the one before.
  return () => onPeriodSelect.mock.calls.splice(0).map(([period]) => period);
}

/**
 * Throws unless exactly one tag is checked, so it also proves that the choices exclude each other.
 */
const getChosen = () => screen.getByRole('radio', { checked: true }).textContent;
const openSheet = () => fireEvent.click(screen.getByRole('button', { name: 'select_trip_period' }));

async function chooseDay(bound: string, day: dayjs.Dayjs) {
  // The button's name is its label followed by the date, hence a match on the beginning only.
  fireEvent.click(await screen.findByRole('button', { name: new RegExp(`^${bound}`) }));
  fireEvent.change(screen.getByLabelText('сhoose_period'), { target: { value: day.format('YYYY-MM-DD') } });
  fireEvent.click(screen.getByRole('button', { name: 'confirm' }));
}

test('a pressed preset becomes current and shows its days, and the calendar leads back to today', async () => {
  const getReports = renderPicker();
  expect(getChosen()).toBe(formatUnixTime(today));
  openSheet();
  // Today was current already, so opening the calendar reported nothing. After the week was
  // chosen, the same press below does report today.
  expect(getReports()).toEqual([]);
  expect(screen.queryAllByRole('radio')).toEqual([]); // out of reach under the sheet
  await waitFor(() => {
    fireEvent.keyUp(window, { key: 'Escape' }); // too early while it is laid out
    expect(screen.getAllByRole('radio')).toHaveLength(3);
  });

  fireEvent.click(screen.getByRole('radio', { name: 'yesterday' }));
  fireEvent.click(screen.getByRole('radio', { name: 'week' }));
  expect(getReports()).toEqual([yesterday, week]);
  expect(getChosen()).toBe(`${formatUnixTime(week.dateStart)} - ${formatUnixTime(today)}`);

  openSheet();
  expect(getReports()).toEqual([{ dateStart: today, dateEnd: today }]);
});

test('any other period comes from the calendar, in whichever order its days were chosen', async () => {
  const getReports = renderPicker();
  const [first, last] = [dayjs().subtract(20, 'day'), dayjs().subtract(10, 'day')];
  openSheet();
  // The earlier day goes in as the end and the later one as the start, to show that the result is
  // put in order.
  await chooseDay('to_period', first);
  await chooseDay('from_period', last);
  // An assertion in itself: it throws if the button does not show the chosen day.
  screen.getByRole('button', { name: `from_period${last.format('DD.MM.YYYY')}` });
  fireEvent.click(screen.getByRole('button', { name: 'select' }));

  const [{ dateStart, dateEnd }] = getReports();
  // The earlier day was entered as an end and so stands at 23:59:59. The later one kept the clock
  // time of its choice, so it is compared to the minute.
  expect(dateStart).toBe(first.endOf('day').unix());
  expect(dayjs.unix(dateEnd).isSame(last, 'minute')).toBe(true);

  // A press on it changes nothing; a preset takes its place.
  const custom = await screen.findByRole('radio', { checked: true });
  fireEvent.click(custom);
  expect(getReports()).toEqual([]);
  fireEvent.click(screen.getByRole('radio', { name: 'today' }));
  // The tag of the custom period is gone, which leaves the three presets.
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(3));
});
