/*
 * Books a following car for a customer whose rent is still running, from the tariff card to the
 * payment, then looks at the old rent again. Double clicks stand at the two presses that could
 * book or pay twice. The end of the test proves the result by the absence of any pay button on the
 * running rent.
 */
import { expect, test } from '@playwright/test';

import { agreeAndPay, heading, press, signIn } from './steps';

test('the next car is booked beside a running rent, and paid once', async ({ page }) => {
  await signIn(page, '+79004160024');
  await page.getByText('Vizezad', { exact: true }).click();
  await press(page, /^Dorna/);
  await press(page, /^Start/);
  await press(page, /Морской синий/);
  // The mileage and the term stand in separate parts of the button, and the s flag lets the
  // pattern reach across a line break.
  await press(page, /9 000 км.*30 дней/s);
  await page.getByRole('radio', { name: '30 дней' }).click();
  await press(page, 'Выбрать');
  await press(page, /Хамовники.*км/s);
  await press(page, 'Забрать здесь');
  await expect(heading(page, 'Дата начала подписки')).toBeVisible();
  // Days are the buttons whose names end in a four-digit year; the first one not disabled is the
  // earliest that can be chosen.
  await page
    .getByRole('button', { name: / \d{4}$/, disabled: false })
    .first()
    .click();
  // The wait starts before the click and is awaited after it, or a quick request would be missed.
  const asked = page.waitForRequest('**/vehicle/setPrebooked');
  await page.getByRole('button', { name: 'Выбрать' }).dblclick();
  // The colour was picked by its Russian label but has to be sent under its English name. Further
  // fields are allowed.
  expect((await asked).postDataJSON().params).toMatchObject({ model: 'Dorna', color: 'Marina Blue' });

  await expect(heading(page, 'Следующий автомобиль забронирован')).toBeVisible();
  await page.getByRole('button', { name: 'Оплатить' }).dblclick();
  await expect(page.getByText('6 месяцев + бонус 30 дней')).toBeVisible();
  await press(page, 'Продолжить');
  await agreeAndPay(page);

  // Back at the rent that is still running, nothing is left to pay.
  await expect(page.getByText('Подписка начнётся')).toBeVisible();
  await page.getByRole('button').first().click(); // the menu
  await press(page, 'Мои поездки');
  await press(page, /Ortiva/);
  await expect(heading(page, 'Новая подписка оформлена')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Оплатить' })).toHaveCount(0);
});
