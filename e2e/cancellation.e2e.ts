/*
 * Cancels booked cars in the browser, once free of charge and once with a fine. cancelBooking
 * brings both tests to the page about the refund, and from there they part: one gives a reason and
 * looks at what was sent, the other pays while the opening of the payment fails once and is then
 * left once. Both must end on the home screen.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, control, press, signIn, waitForFrame } from './steps';

/** From the sign-in to the page that follows the cancellation of the booked car. */
async function cancelBooking(page: Page, phone: string, button: string) {
  await signIn(page, phone);
  await page.reload();
  await press(page, button);
  await page.getByRole('dialog').getByRole('button', { name: 'Отменить подписку' }).dblclick();
  await expect(page.getByText('Возврат', { exact: true })).toBeVisible();
}

const home = (page: Page) => page.getByText('Москва', { exact: true });

test('a booking is cancelled in time, and the service learns why', async ({ page }) => {
  const reasons: string[] = [];
  // The listener has to be in place before the cancellation starts. It finds the call by its name
  // in the body, and postData() is null for a request without one.
  page.on('request', (request) => {
    const body = request.postData() ?? '';
    if (body.includes('driving/cancelMessage')) reasons.push(body);
  });
  await cancelBooking(page, '+79007312620', 'Отменить');
  await expect(page.getByText(/Мы вернём всю сумму/)).toBeVisible();
  await backKey(page);

  await page.getByRole('radio', { name: 'Другое' }).click();
  await page.getByRole('textbox').fill('Купили свою машину');
  await page.getByRole('button', { name: 'Хорошо' }).dblclick();
  await expect(page.getByText('Подписка отменена', { exact: true })).toBeVisible();
  // The list must hold exactly one entry, so a reason sent twice by the double click would fail
  // here.
  expect(reasons).toEqual([expect.stringContaining('Купили свою машину')]);
  await press(page, 'Отлично');
  await expect(home(page)).toBeVisible();
});

test('the fine of a late cancellation is paid, whatever fails on the way', async ({ page }) => {
  const phone = '+79007312721';
  await cancelBooking(page, phone, 'Отмена подписки');
  await expect(page.getByText('Штраф за отмену')).toBeVisible();
  await page.getByRole('radio', { name: 'Изменились планы' }).click();

  // The fault is good for one call only, which lets the second attempt below get through.
  await control(page, phone, {
    fail: { call: 'payment/endSessionPayment', times: 1, status: 500, body: '' },
  });
  await press(page, 'Оплатить');
  await expect(page.getByText(/страница оплаты штрафа не открылась/)).toBeVisible();

  await press(page, 'Попробовать ещё раз');
  // A frame locator is resolved anew at each use, so it also serves the frame that opens after the
  // back key.
  const gateway = page.frameLocator('iframe');
  await expect(gateway.getByRole('button', { name: 'Оплатить' })).toBeVisible();
  await backKey(page);
  await expect(page.getByText('Штраф за отмену')).toBeVisible();
  // The reason was already given before the first attempt, so the page must not ask for it again.
  await expect(page.getByRole('radio')).toHaveCount(0);

  await press(page, 'Оплатить');
  await waitForFrame(page);
  await gateway.getByRole('button', { name: 'Оплатить' }).click();
  await expect(page.getByText('Штраф оплачен')).toBeVisible();
  await press(page, 'Отлично');
  await expect(home(page)).toBeVisible();
});
