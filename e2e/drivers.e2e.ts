/*
 * Tests the drivers of a rent and the choice between two rents in the browser, above all when the
 * service fails. refuseOnce makes a call fail, while loseAnswer lets it take effect and spoils
 * only the reply; the page must tell the two apart and report what really happened. Both set a
 * fault for a single call, so they have to stand right before the press that they are meant for.
 */
import { expect, test } from '@playwright/test';
import type { Locator, Page } from '@playwright/test';

import { control, press, signIn } from './steps';

const refuseOnce = (page: Page, phone: string, call: string) =>
  control(page, phone, { fail: { call, error: { code: 500, message: 'Broken' }, times: 1 } });

/** The service does what it is asked for, and nobody learns that. */
const loseAnswer = (page: Page, phone: string, call: string) =>
  control(page, phone, { fail: { call, change: { code: 500 }, times: 1 } });

async function swipeLeft(page: Page, row: Locator) {
  const { x, y } = (await row.boundingBox())!;
  // The row is dragged 120 pixels to the left in eight moves of 15, starting 60 pixels inside its
  // left edge.
  await page.mouse.move(x + 60, y + 5);
  await page.mouse.down();
  await page.mouse.move(x - 60, y + 5, { steps: 8 });
  await page.mouse.up();
}

test('a driver is invited and removed, and nothing is told that isn’t so', async ({ page }) => {
  const phone = '+79007412123';
  await signIn(page, phone);
  await page.reload();
  await press(page, 'Водители');
  await expect(page.getByText('Ольга Л.')).toBeVisible();

  await press(page, 'Добавить водителя');
  const field = page.getByLabel('Телефон водителя');
  await field.fill('+998 90 741 21 24');
  await expect(page.getByText(/Введите мобильный номер РФ/)).toBeVisible();
  // The same number is accepted with a leading 8 and brackets, and is shown later as +7 900 741 21
  // 24.
  await field.fill('8 (900) 741-21-24');
  await expect(page.getByText(/Введите мобильный номер РФ/)).toBeHidden();
  await refuseOnce(page, phone, 'vehicle/addDriver');
  await press(page, 'Добавить');
  await expect(page.getByText('Возникла ошибка')).toBeVisible();
  await press(page, 'Закрыть');
  await press(page, 'Добавить водителя');
  // The driver has been added this time although the reply is an error, so the page must announce
  // the invitation and not a failure.
  await loseAnswer(page, phone, 'vehicle/addDriver');
  // Without exact the name would also match the button Добавить водителя.
  await page.getByRole('button', { name: 'Добавить', exact: true }).dblclick();
  await expect(page.getByText('Приглашение отправлено')).toBeVisible();
  await press(page, 'Закрыть');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('+7 900 741 21 24')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Добавить водителя' })).toBeHidden();

  // The way to uncover the button is passed in: a swipe the first time, a click on the row the
  // second.
  async function remove(uncover: (row: Locator) => Promise<void>) {
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.getByText('Ольга Л.').click({ trial: true }); // the page is at rest after the dialog
    await uncover(page.getByText('Ольга Л.'));
    await press(page, 'Удалить: Ольга\u00a0Л.');
    // These are the last four digits of the customer's own phone, +79007412123.
    await page.getByRole('textbox').fill('2123');
    await press(page, 'Подтвердить запрос');
  }
  await refuseOnce(page, phone, 'reservationSession/removeDriver');
  await remove((row) => swipeLeft(page, row));
  await expect(page.getByText('Возникла ошибка')).toBeVisible();
  await press(page, 'Закрыть');
  await expect(page.getByText('Ольга Л.')).toBeVisible();
  await loseAnswer(page, phone, 'reservationSession/removeDriver');
  await remove((row) => row.click());
  await expect(page.getByText('Водитель удалён')).toBeVisible();
  await press(page, 'Хорошо');
  await expect(page.getByText('Ольга Л.')).toBeHidden();
});

test('of two rents the one pressed first opens, and a failed press leaves the car in hand', async ({
  page,
}) => {
  const number = '+79007412233';
  await signIn(page, number);
  await page.reload();
  const own = page.getByRole('button', { name: /Marisol/ });
  const shared = page.getByRole('button', { name: /Harlow/ });

  await own.click();
  // The first press may already have replaced the list, so this one gets half a second and is
  // allowed to fail. Either way the first car has to open.
  await shared.click({ timeout: 500 }).catch(() => undefined); // it may have opened by now
  await expect(page.getByText('До конца периода осталось')).toBeVisible();
  await expect(page.getByText('Marisol', { exact: true })).toBeVisible();

  // Here phone is the app's global in the page. The customer's number has another name in this
  // test, so that it doesn't hide it.
  await page.evaluate(() => phone.show('SwitchDrivingList'));
  await expect(own).toHaveAttribute('aria-pressed', 'true');
  await refuseOnce(page, number, 'driving/getDriving');
  await shared.click();
  await expect(page.getByText('Что-то пошло не так')).toBeVisible();
  // The mark must stay on the car that is still open, as the switch to the other one failed.
  await expect(own).toHaveAttribute('aria-pressed', 'true');
  await shared.click();
  await expect(page.getByText('Доп. водитель')).toBeVisible();
  await expect(page.getByText('Harlow', { exact: true })).toBeVisible();
});
