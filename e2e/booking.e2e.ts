/*
 * Walks through the choice and booking of a car in the browser, as a customer sees it on the
 * screen. chooseTrim and choosePlaceAndTime are the stretches of the path that tests share;
 * between them each booking test puts its own detour, such as a second colour, a sign-in on the
 * way, a bonus or a check of the customer. Where an order is sent, the test reads the body of the
 * request, so that a stale choice shows even if the page looks right.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, control, heading, identify, press, signIn } from './steps';

async function chooseTrim(page: Page) {
  await page.getByText('Vizezad', { exact: true }).click();
  await press(page, /^Dorna/);
  await press(page, /^Start/);
}

/** From the calendar to the options. */
async function choosePlaceAndTime(page: Page) {
  // A day's button is known by a name that ends in a space and four digits. Disabled days are left
  // out, so first() takes the earliest free day in page order and the test needs no fixed date.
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
  // This colour is opened only to be left again. The mileage proves that its screen has come, so
  // the back key can't act on the screen before it.
  await press(page, /Белый кристалл/);
  await expect(page.getByText('9 000 км')).toBeVisible();
  await backKey(page);
  await press(page, /Морской синий/);
  await press(page, /9 000 км/);
  await choosePlaceAndTime(page);

  await press(page, 'Продолжить');
  await expect(page.getByText('Dorna Start')).toBeVisible();
  // The wait must begin before the press, as waitForRequest sees only what is sent after it was
  // called. It is awaited further down.
  const asked = page.waitForRequest('**/order/create');
  await page.getByRole('button', { name: 'ПРИНИМАЮ' }).dblclick();
  // The order carries the catalog's English colour name. White from the first visit would fail
  // here; params that aren't listed are not compared.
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
  // The mileage has to follow the sign-in directly: neither trim nor colour is chosen a second
  // time.
  await expect(page.getByText('9 000 км')).toBeVisible();
  await press(page, /9 000 км/);
  await choosePlaceAndTime(page);
  await expect(heading(page, 'Общая информация')).toBeVisible();
});

test('a faithful customer orders with the bonus that was chosen last', async ({ page }) => {
  const chooseBonus = async (bonus: string) => {
    await page.getByRole('radio', { name: bonus }).click();
    await press(page, 'Выбрать');
    // The calendar shows that the bonus was taken. Without this wait the back key could come too
    // early.
    await expect(heading(page, 'Дата начала подписки')).toBeVisible();
  };
  await signIn(page, '+79007130317');
  await chooseTrim(page);
  await press(page, /Морской синий/);
  // The s flag lets the dot match a line break between the mileage and the bonus.
  await press(page, /9 000 км.*30 дней/s);
  await chooseBonus('3 000 км');
  await backKey(page);
  await chooseBonus('30 дней');
  await choosePlaceAndTime(page);
  await expect(page.getByText('6 месяцев + бонус 30 дней')).toBeVisible();

  await press(page, 'Продолжить');
  const asked = page.waitForRequest('**/order/create');
  await press(page, 'ПРИНИМАЮ');
  expect((await asked).postDataJSON().params).toMatchObject({ yearBenefit: 'DAYS' });
});

// The repeat index goes into the phone as two digits: index 3 gives +79007140308.
test('who has to be checked first goes on with the chosen car', async ({ page }, { repeatEachIndex }) => {
  // Repeats may run at the same time: each is another customer.
  const phone = `+7900714${String(repeatEachIndex).padStart(2, '0')}08`;
  await signIn(page, phone);
  await backKey(page);
  await chooseTrim(page);
  await press(page, /Морской синий/);
  await press(page, 'Далее');
  await page.frameLocator('iframe').getByRole('button', { name: 'Оплатить' }).click();
  await expect(page.getByText('Нужно немного подождать')).toBeVisible();
  // The status changes behind the page's back, and no reload follows: the waiting screen has to
  // notice it by itself.
  await control(page, phone, { account: { status: 4 } });
  await expect(page.getByText('Поздравляем!')).toBeVisible();
  await press(page, 'Продолжить');
  await press(page, /9 000 км/);
  await expect(heading(page, 'Дата начала подписки')).toBeVisible();
});

test('a car that is not there can be asked for', async ({ page }) => {
  await signIn(page, '+79007130201');
  await page.getByText('Vizezad', { exact: true }).click();
  await page.getByRole('button', { name: /^Pelion/ }).scrollIntoViewIfNeeded(); // the list goes on below it
  await press(page, /^Ortiva/);
  await press(page, 'Сообщить');
  await expect(page.getByText(/сообщим/i)).toBeVisible();
});
