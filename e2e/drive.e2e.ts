/*
 * Uses the screen of a running rent in the browser: pays a debt, starts an early finish and leaves
 * the screen and returns many times. openRent signs in, waits for the tariffs and reloads, after
 * which the rent must be on the screen. countCalls listens to the page's requests, so that a test
 * can compare the questions to the service with the visits.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, press, signIn, waitForFrame } from './steps';

/** Customers with a running rent begin on its screen. */
async function openRent(page: Page, phone: string) {
  await signIn(page, phone);
  await expect(page.getByText('Тарифы')).toBeVisible();
  await page.reload();
  await expect(page.getByText('До конца периода осталось')).toBeVisible();
}

/** How often the service was asked, by the name of the call. */
function countCalls(page: Page) {
  const counts: Record<string, number> = {};
  page.on('request', (request) => {
    // The path without its prefix serves as the key: /api/pmobile/driving/getDriving is counted as
    // driving/getDriving.
    const name = new URL(request.url()).pathname.replace('/api/pmobile/', '');
    counts[name] = (counts[name] ?? 0) + 1;
  });
  return counts;
}

test('what is due can be paid, and is gone afterwards', async ({ page }) => {
  await openRent(page, '+79007319323');
  await expect(page.getByText('45 900 ₽')).toBeVisible();
  // Several buttons may bear this name, and a locator that matches more than one would refuse the
  // click without first().
  await page.getByRole('button', { name: 'Оплатить' }).first().dblclick();
  await waitForFrame(page);
  await page.frameLocator('iframe').getByRole('button', { name: 'Оплатить' }).click();
  await expect(page.getByRole('heading', { name: 'Оплата произведена' })).toBeVisible();
  await backKey(page);
  await expect(page.getByText('До конца периода осталось')).toBeVisible();
  await expect(page.getByText('45 900 ₽')).toBeHidden();
});

test('an early finish names its price before it begins', async ({ page }) => {
  await openRent(page, '+79007319423');
  const finish = page.getByRole('button', { name: /разрешённой зоне/ });
  await finish.click();
  await expect(page.getByText('18 360 ₽')).toBeVisible();
  // The first round only looks at the price and goes back. The dialog has to be gone before the
  // finish is pressed again.
  await press(page, 'Продолжить подписку');
  await expect(page.getByRole('dialog')).toBeHidden();
  await finish.click();
  await press(page, 'Завершить подписку');
  // The next step has a button with the same name, so the price must vanish first, or the press
  // could hit the old dialog again.
  await expect(page.getByText('18 360 ₽')).toBeHidden();
  await expect(page.getByText('Vizezad 4 мес.')).toBeVisible();
  await press(page, 'Завершить подписку');
  await expect(page.getByText('Внимание')).toBeVisible();
  await press(page, 'Завершить подписку');
  await expect(page.getByText('Завершение аренды')).toBeVisible();
});

test('going away and coming back asks once for each time, and leaves nothing behind', async ({ page }) => {
  // The wait is set up before the rent opens, and counting starts only after this answer.
  // Otherwise the calls of the opening would be added to those of the eight returns.
  const lastQuestion = page.waitForResponse(/getDrivers/);
  await openRent(page, '+79007319523');
  await lastQuestion;
  const counts = countCalls(page);
  const times = 8;
  for (let time = 0; time < times; time++) {
    await press(page, 'График платежей');
    await expect(page.getByText('До конца периода осталось')).toBeHidden();
    await backKey(page);
    await expect(page.getByText('До конца периода осталось')).toBeVisible();
  }
  await expect.poll(() => counts['payment/checkCurrentDebt']).toBe(times);
  // A poll stops as soon as the number is reached. The pause gives surplus calls time to appear,
  // so that the exact counts below can catch them.
  await page.waitForTimeout(1500);
  expect(counts).toMatchObject({ 'driving/getDriving': times, 'vehicle/getDrivers': times });
});
