/*
 * Extends a daily rent in the browser and checks that its end moves by the paid days alone. The
 * test first lets the extension fail once, then opens a payment for seven days, leaves it and pays
 * for two instead. The helper agree takes it from the terms to the gateway and returns the content
 * of the payment frame.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { control, heading, press, signIn } from './steps';

/** As the page of the rent writes it: "2 января 2027". */
const printDay = (inDays: number) =>
  new Intl.DateTimeFormat('ru', { dateStyle: 'long', timeZone: 'Europe/Moscow' })
    .format(Date.now() + inDays * 86_400_000)
    .replace(' г.', '');

/** From the terms to the gateway, whose page lies over theirs. */
async function agree(page: Page, answer?: string) {
  await page.getByRole('button', { name: 'ПРИНИМАЮ' }).dblclick();
  if (answer) await press(page, answer);
  await expect(heading(page, 'Оплата')).toBeVisible();
  // The last frame is the one on top. The trial click waits until it can really be pressed, so
  // that nothing is looked for in it while it is still moving or covered.
  const gateway = page.locator('iframe').last();
  await gateway.click({ trial: true });
  return gateway.contentFrame();
}

test('a daily rent gets longer once, by the days that were paid for', async ({ page }) => {
  const phone = '+79004120129';
  await signIn(page, phone);
  await page.reload();
  await expect(page.getByText(printDay(1))).toBeVisible();
  await page.getByRole('button', { name: 'Продлить подписку' }).click();
  await page.getByRole('button', { name: '7 дней' }).click();
  await press(page, 'Продлить');

  // The fault is set just before the terms are accepted and counts for one call, so agree() below
  // gets through.
  await control(page, phone, {
    fail: { call: 'prolongation/prolongateSession', times: 1, status: 500, body: '' },
  });
  await press(page, 'ПРИНИМАЮ');
  await expect(page.getByText('Подписка пока не продлена')).toBeVisible();
  // Seven days cost 17 500 ₽, or 2 500 a day, so the two days chosen later must come to 5 000.
  await expect((await agree(page)).getByText('17 500 ₽')).toBeVisible();

  // Who changes their mind comes back to the days.
  await press(page, 'Назад');
  await expect(heading(page, 'Договор аренды')).toBeVisible();
  await press(page, 'Назад');
  await page.getByRole('button', { name: '2 дня' }).click();
  await expect(page.getByText('5 000 ₽')).toBeVisible();
  await press(page, 'Продлить');
  const gateway = await agree(page, 'Всё равно оплатить'); // the first payment was left, and may come late
  await expect(gateway.getByText('5 000 ₽')).toBeVisible();
  await gateway.getByRole('button', { name: 'Оплатить' }).dblclick();
  await page.getByRole('button', { name: 'Отлично' }).dblclick();
  // The rent ended in one day, and two paid days make that three. The abandoned seven would give
  // eight, and a double press that counted twice would give five.
  await expect(page.getByText(printDay(3))).toBeVisible();
});
