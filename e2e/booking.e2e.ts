import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, heading, identify, press, signIn } from './steps';

async function chooseTrim(page: Page) {
  await page.getByText('Vizezad', { exact: true }).click();
  await press(page, /^Dorna/);
  await press(page, /^Start/);
}

/** From the tariffs to the options. */
async function choosePlaceAndTime(page: Page) {
  await press(page, /9 000 км/);
  await page
    .getByRole('button', { name: / \d{4}$/, disabled: false })
    .first()
    .click();
  await press(page, 'Выбрать');
  await press(page, /Хамовники/);
  await press(page, 'Забрать здесь');
}

test('the ordered car is the one that was chosen last', async ({ page }) => {
  await signIn(page, '+79007130001');
  await chooseTrim(page);
  await press(page, /Белый кристалл/);
  await expect(page.getByText('9 000 км')).toBeVisible();
  await backKey(page);
  await press(page, /Морской синий/);
  await choosePlaceAndTime(page);

  await press(page, 'Продолжить');
  await expect(page.getByText('Dorna Start')).toBeVisible();
  const asked = page.waitForRequest('**/order/create');
  await page.getByRole('button', { name: 'ПРИНИМАЮ' }).dblclick();
  expect((await asked).postDataJSON().params).toMatchObject({
    model: 'Dorna',
    color: 'Marina Blue',
    transport_park: 'MSK_KHAMOVNIKI',
  });
  await expect(heading(page, 'Оплата')).toBeVisible();
});

test('a guest signs in on the way and goes on with the chosen car', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Войти');
  await page.getByText('Москва', { exact: true }).click();
  await chooseTrim(page);
  await press(page, /Морской синий/);
  await identify(page, '+79007130101');
  await expect(page.getByText('9 000 км')).toBeVisible();
  await choosePlaceAndTime(page);
  await expect(heading(page, 'Общая информация')).toBeVisible();
});

test('a car that is not there can be asked for', async ({ page }) => {
  await signIn(page, '+79007130201');
  await page.getByText('Vizezad', { exact: true }).click();
  await page.getByRole('button', { name: /^Pelion/ }).scrollIntoViewIfNeeded(); // the list goes on below it
  await press(page, /^Ortiva/);
  await press(page, 'Сообщить');
  await expect(page.getByText(/сообщим/i)).toBeVisible();
});
