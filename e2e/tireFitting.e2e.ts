import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, control, press, signIn, waitForOffer } from './steps';

// Days and hours are the dealership's, in Moscow, wherever the phone is.
test.use({ timezoneId: 'Asia/Vladivostok' });

const DAY = 86_400_000;
/**
 * Moscow is three hours ahead of UTC all year round, so a fixed shift will do.
 */
const MOSCOW = 3 * 3_600_000;
/** The tires have arrived by then. */
const day = new Date(Date.now() + MOSCOW + 8 * DAY);
/**
 * The date has been shifted to Moscow already, so it is read as UTC; naming Moscow here would add
 * the three hours twice. At 22:30 UTC on 1 May the shifted clock says 01:30 on 2 May, and eight
 * days later is 10 May.
 */
const dayName = new Intl.DateTimeFormat('ru', { dateStyle: 'long', timeZone: 'UTC' })
  .format(day)
  .replace(' г.', '');
/**
 * Turns an hour in Moscow into an instant: 10 gives T07:00:00.000Z. The zero is written out, so
 * only hours from 3 to 12 fit.
 */
const getInstant = (hour: number) => `${day.toISOString().slice(0, 10)}T0${hour - 3}:00:00.000Z`;

/**
 * Found by a part of its name, as the state of the request is shown on the tile as well.
 */
const tile = (page: Page) => page.getByRole('button', { name: /Запись на шиномонтаж/ });
const changeTires = (page: Page, phone: string, tires: object) =>
  control(page, phone, { rent: { tires: { isEnabled: true, ...tires } } });

/** Customers with a running rent begin on its screen. */
async function openRent(page: Page, phone: string, tires = {}) {
  // The order matters: signIn resets the customer, so the tires are switched on after it. The
  // first reload fetches the offer, waitForOffer sees it stored, and the second reload starts with
  // it.
  await signIn(page, phone);
  await expect(page.getByText('Тарифы')).toBeVisible();
  await changeTires(page, phone, tires);
  await page.reload();
  await waitForOffer(page, '"isEnabled":true');
  await page.reload();
  await expect(tile(page)).toBeVisible();
}

async function chooseHour(page: Page, hour: string) {
  await tile(page).click();
  await press(page, 'Всё понятно');
  await press(page, dayName);
  await press(page, 'Далее');
  await page.getByRole('radio', { name: hour }).click();
  await press(page, 'Далее');
}

test('an appointment is made once, and can be cancelled', async ({ page }) => {
  await openRent(page, '+79004170160');
  await chooseHour(page, '12:00');
  // Pressed twice in a row, it still has to end in a request that was sent.
  await page.getByRole('button', { name: 'Продолжить' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Заявка отправлена' })).toBeVisible();
  await backKey(page);
  await expect(tile(page)).toContainText('Заявка отправлена');

  await tile(page).click();
  // Noon in Moscow is 19:00 in Vladivostok; the dealership's hour has to be shown.
  await expect(page.getByText('12:00*')).toBeVisible();
  await press(page, 'Отменить запись');
  await press(page, 'Да, хочу');
  await expect(page.getByText('До конца периода осталось')).toBeVisible();
  await tile(page).click();
  // The text may be found more than once, and an assertion on several matches would throw.
  await expect(page.getByText(/Заявка будет отменена после подтверждения/).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Отменить запись' })).toBeHidden();
});

test('who comes second chooses another time', async ({ page }) => {
  const phone = '+79004170260';
  await openRent(page, phone);
  await chooseHour(page, '10:00');
  // The hour is taken only after this customer has chosen it, so the clash comes to light on
  // sending.
  await changeTires(page, phone, { taken: [getInstant(10)] });
  await press(page, 'Продолжить');
  await press(page, 'Выбрать другое время');
  await expect(page.getByRole('radio', { name: '10:00' })).toBeDisabled();
  await page.getByRole('radio', { name: '12:00' }).click();
  await press(page, 'Далее');
  await press(page, 'Продолжить');
  await expect(page.getByRole('heading', { name: 'Заявка отправлена' })).toBeVisible();
});

test('once the tires are changed, the request is closed and rated', async ({ page }) => {
  // Passed through openRent, the ticket is in place before the reloads that fetch it.
  const ticket = {
    id: 'done',
    createdAt: new Date().toISOString(),
    status: 'RECORD_CONFIRMED',
    preDate: getInstant(10),
    tiresDeliveredAt: new Date().toISOString(),
    isReadyForCancel: true,
  };
  await openRent(page, '+79004170360', { ticket });
  await tile(page).click();
  await press(page, 'Закрыть заявку');
  await press(page, 'Да, можно');
  // Waits for the four groups to be drawn: all() below does not wait and would return just those
  // already there.
  await expect(page.getByRole('radiogroup')).toHaveCount(4);
  for (const rating of await page.getByRole('radiogroup').all())
    await rating.getByRole('radio').last().click();
  await press(page, 'Оценить');
  await expect(page.getByRole('heading', { name: 'Отзыв отправлен!' })).toBeVisible();
  await press(page, 'Закрыть');
  await expect(tile(page)).not.toContainText('Запись подтверждена');
});
