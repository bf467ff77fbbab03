/*
 * Books a car by the day in the browser: days in the calendar, a start time, then a car and a
 * dealership on the map, the options and the payment. Dates are held as a number of days from now,
 * and getFirstDay, nameDay and choosePeriod turn them into presses on the calendar. The tests
 * cover the plain order, a start that passes while the contract is open, a sign-in on the way, and
 * use by keyboard and wheel.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { agreeAndPay, backKey, enterAsGuest, heading, identify, press, signIn } from './steps';

const inDays = (count: number) => new Date(Date.now() + count * 86_400_000);

/** A near day that is no holiday and begins four days without a 7th, when no car is free. */
function getFirstDay(today = 0) {
  const isHoliday = (day: Date) => day.getMonth() === 0 && day.getDate() < 9;
  // The result counts from the real present day, with `today` already added. On 4 March offset 2
  // gives the 6th to the 9th, which contains the 7th, and offset 3 begins on the 7th; offset 4,
  // the 8th to the 11th, is taken. Nine candidates are enough, since the longest blocked run is
  // the eight days from 1 to 8 January, so find() can't come back empty.
  return [2, 3, 4, 5, 6, 7, 8, 9, 10]
    .map((day) => today + day)
    .find(
      (first) =>
        !isHoliday(inDays(first)) && [0, 1, 2, 3].every((day) => inDays(first + day).getDate() !== 7),
    )!;
}

/**
 * Russian long dates end in " г.", which is cut off so that the rest can serve as the name of a
 * day's button.
 */
const nameDay = (count: number) =>
  inDays(count).toLocaleDateString('ru', { dateStyle: 'long' }).replace(' г.', '');

async function choosePeriod(page: Page, first = getFirstDay()) {
  // First and last day of the period, both included: four days, the same four that getFirstDay has
  // examined.
  for (const day of [first, first + 3]) await press(page, nameDay(day));
  await press(page, 'Выбрать время начала');
  await press(page, 'Далее');
}

const openCalendar = (page: Page) => page.getByText('Country', { exact: true }).click();

/** From a car to the next one, by a short move of the finger. */
async function swipeFrom(page: Page, car: string) {
  const button = page.getByRole('button', { name: 'Подписаться' });
  // A trial click presses nothing but waits until the button is visible, at rest and uncovered.
  // Only then is its position worth measuring.
  await button.click({ trial: true });
  const { x, y } = (await button.boundingBox())!;
  // The finger starts 20 pixels above the button's upper edge and goes 80 pixels to the left, in
  // four moves of 20.
  await page.mouse.move(x + 200, y - 20);
  await page.mouse.down();
  await page.mouse.move(x + 120, y - 20, { steps: 4 });
  await page.mouse.up();
  await page.getByRole('button', { name: car, exact: true }).waitFor(); // the one in front has another name
}

test('the car in front is ordered, paid and booked', async ({ page }) => {
  await signIn(page, '+79004130001');
  await openCalendar(page);
  await choosePeriod(page);
  await press(page, /Тверской/);
  await expect(page.getByText('Лесная улица, 20')).toBeVisible();
  // naturalWidth stays 0 until an image has loaded, so this proves that a map tile and a car
  // picture really arrived, not just their elements.
  for (const place of ['/tiles/', '/cars/dorna/']) {
    const picture = page.locator(`img[src*="${place}"]`).first();
    await expect
      .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
  }

  // The argument names the car that is left behind. After Dorna and Marisol the one in front is
  // Ortiva, which the end of the test expects.
  await swipeFrom(page, 'Dorna');
  await swipeFrom(page, 'Marisol');
  await press(page, 'Подписаться');
  await expect(page.getByText(/выберите дилерский центр на карте/)).toBeVisible();
  await press(page, 'Хорошо');
  await press(page, /Центр/);
  await press(page, 'Подписаться');
  await page.getByRole('button', { name: 'Хорошо' }).dblclick();

  await expect(page.getByText('Пятницкая улица, 27').last()).toBeVisible(); // the map below has it too
  await press(page, 'Продолжить');
  await agreeAndPay(page);
  await expect(page.getByText('Ortiva')).toBeVisible();
});

test('who comes back to the contract too late chooses other days, and nothing else', async ({ page }) => {
  // The clock is installed before the app is opened, so that the app's own Date can be moved
  // later.
  await page.clock.install();
  await signIn(page, '+79004130201');
  await openCalendar(page);
  await choosePeriod(page);
  await swipeFrom(page, 'Dorna');
  await press(page, /Центр/);
  await press(page, 'Подписаться');
  await press(page, 'Хорошо');
  await press(page, 'Добавить: Детское кресло');
  await press(page, 'Продолжить');
  await expect(page.getByRole('button', { name: 'ПРИНИМАЮ' })).toBeEnabled();

  // One day after the chosen start. If that was offset 4, the page now believes that 5 days have
  // gone by, and getFirstDay(5) tries offsets 7 to 15. Date.now() in the test itself stays real,
  // so all offsets keep the same origin.
  const today = getFirstDay() + 1;
  await page.clock.setSystemTime(inDays(today));
  await press(page, 'ПРИНИМАЮ');
  await expect(page.getByText(/начало уже прошло/)).toBeVisible();
  await choosePeriod(page, getFirstDay(today));
  await expect(page.getByText('Пятницкая улица, 27')).toBeVisible();
  await press(page, 'Подписаться');
  await press(page, 'Хорошо');
  // The seat can be removed, so it was kept although the days are new.
  await expect(page.getByRole('button', { name: 'Удалить: Детское кресло' })).toBeEnabled();
  await press(page, 'Продолжить');
  await agreeAndPay(page);
  await expect(page.getByText('Marisol')).toBeVisible();
});

test('a guest signs in on the way, and finds the map as it was', async ({ page }) => {
  await enterAsGuest(page);
  await openCalendar(page);
  await choosePeriod(page);
  await swipeFrom(page, 'Dorna');
  await press(page, /Тверской/);
  await press(page, 'Подписаться');
  await press(page, 'Хорошо');
  await identify(page, '+79004130101');
  await expect(heading(page, /^Опции/)).toBeVisible();

  await backKey(page);
  await expect(page.getByText('MARISOL')).toBeInViewport();
  await press(page, 'Подписаться');
  await press(page, 'Хорошо');
  await expect(heading(page, /^Опции/)).toBeVisible();
});

test('a keyboard alone chooses days and hour, and a mouse turns the wheel', async ({ page }) => {
  const pressKey = async (name: string | RegExp) => {
    await page.getByRole('button', { name, exact: true }).focus();
    await page.keyboard.press('Enter');
  };
  await enterAsGuest(page);
  await pressKey(/Country/);
  const first = getFirstDay();
  await pressKey(nameDay(first));
  await expect(page.getByRole('button', { name: nameDay(first), pressed: true, exact: true })).toBeEnabled();
  await pressKey(nameDay(first + 3));
  await pressKey('Выбрать время начала');

  const hour = page.getByRole('slider', { name: 'Час начала' });
  // The hour is read and not assumed; the steps below are checked relative to it.
  const start = Number(await hour.getAttribute('aria-valuenow'));
  await hour.focus();
  await page.keyboard.press('ArrowUp');
  await expect(hour).toHaveAttribute('aria-valuenow', String(start + 1));

  await hour.hover();
  await page.mouse.wheel(0, 70); // a row and a quarter
  await expect(hour).toHaveAttribute('aria-valuenow', String(start + 2));
  // The whitespace in front keeps an hour such as 9:00 from being found inside 19:00.
  await expect(page.getByText(new RegExp(`\\s${start + 2}:00`))).toBeVisible();
});
