/*
 * Covers the way in: the introduction, the phone number, the code, the offer of a PIN, and what
 * happens when the connection fails on the way. openPhonePage and askForCode bring a test up to
 * the code field, in that order, and codeField then takes the digits. Signing in is followed by
 * the PIN offer, which a test has to refuse or accept before it can press anything below it.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, enterAsGuest, heading, press } from './steps';

/** From the very first start to the page that asks for the phone number. */
async function openPhonePage(page: Page) {
  await enterAsGuest(page);
  await press(page, 'Войти');
  await expect(heading(page, 'Ваш номер телефона')).toBeVisible();
}

async function askForCode(page: Page, phone: string) {
  await page.getByRole('textbox').fill(phone);
  // The box must be ticked before the button below can be pressed.
  await page.getByRole('checkbox').click();
  await press(page, 'Продолжить');
  await expect(heading(page, /Мы позвонили на номер/)).toBeVisible();
}

const codeField = (page: Page) => page.getByRole('textbox', { name: /Ответьте на звонок/ });

/** Whoever signs in is offered a PIN, over whatever opens. */
const refusePin = (page: Page) => press(page, 'Отмена');

test('a newcomer leafs through the introduction, back as well, and enters', async ({ page }) => {
  const begin = page.getByRole('button', { name: 'Начать' });
  // The number of pages isn't written down here: each try turns one page and gives the last button
  // 700 ms to appear, until it does.
  const leafToTheEnd = () =>
    expect(async () => {
      await press(page, 'Далее');
      await expect(begin).toBeVisible({ timeout: 700 });
    }).toPass();

  await page.goto('/');
  await press(page, 'Узнать о сервисе');
  await backKey(page);
  await press(page, 'Узнать о сервисе');
  await leafToTheEnd();
  await backKey(page);
  await expect(begin).toBeHidden();
  // A ratio of 1 asks for the whole heading, so a page stuck halfway through its turn doesn't
  // pass.
  await expect(heading(page, 'Без залога и первого взноса')).toBeInViewport({ ratio: 1 });
  await leafToTheEnd();
  await begin.click();
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
});

test('a film that cannot be shown hides no button', async ({ page }) => {
  await page.route(/eveningDrive/, (route) => route.abort());
  await page.goto('/');
  const buttons = page.getByRole('button', { name: 'Войти' }).locator('..');
  // Playwright counts an element with zero opacity as visible, so the opacity is read directly,
  // from the parent that holds the buttons.
  await expect(buttons).toHaveCSS('opacity', '1');
});

test('a customer signs in, with a wrong code first, and cannot come back to the sign-in', async ({
  page,
}) => {
  await openPhonePage(page);
  const phone = page.getByRole('textbox');
  await phone.fill('8 (900) 610-00-01');
  // Brackets and dashes are dropped, and the leading 8 of a number dialled within Russia becomes
  // +7.
  await expect(phone).toHaveValue('+7 900 610 00 01');
  await expect(page.getByRole('button', { name: 'Продолжить' })).toBeDisabled();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Продолжить' }).dblclick();

  // Typed key by key, as a customer would. The last digit sends the code, for no button is pressed
  // after it.
  await codeField(page).pressSequentially('4321');
  await expect(page.getByText('Код неверный или устарел')).toBeVisible();
  await backKey(page);
  // Going back keeps the number and the consent, so one press is enough to ask for another code.
  await expect(phone).toHaveValue('+7 900 610 00 01');
  await press(page, 'Продолжить');
  await codeField(page).pressSequentially('1234');

  await refusePin(page);
  await expect(page.getByRole('button', { name: 'Меню' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Войти' })).toBeHidden();
  // From home, back must not lead to the sign-in pages that were just left.
  await backKey(page);
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
});

test('a connection lost in the middle costs one press', async ({ page }) => {
  await openPhonePage(page);
  await askForCode(page, '+79006110001');
  // Set only after the code has been asked for, and for a single request, so the retry reaches the
  // service.
  await page.route('**/auth/otp', (route) => route.abort(), { times: 1 });
  await codeField(page).pressSequentially('1234');
  await expect(page.getByText('Проверьте подключение к интернету.')).toBeVisible();
  await press(page, 'Попробовать ещё раз');
  await expect(codeField(page)).toBeHidden();
});

test('a connection lost after the code leaves nobody before a spinner', async ({ page }) => {
  await openPhonePage(page);
  await askForCode(page, '+79006140001');
  // The clock is replaced before the request starts, so that the time limit set later runs on the
  // false clock.
  await page.clock.install();
  // The handler neither answers nor aborts, so the request stays open, unlike a lost connection,
  // which fails at once.
  await page.route('**/client/profile', () => undefined); // never answered
  await codeField(page).pressSequentially('1234');
  await expect(codeField(page)).toBeHidden();
  // Half a minute passes for the page without the test waiting for it.
  await page.clock.runFor(30_000);
  await expect(page.getByText('Проблемы со связью')).toBeVisible();
});

test('a newcomer goes on to the photos, and back from there to where they were', async ({ page }) => {
  await openPhonePage(page);
  await askForCode(page, '+79006120003');
  await codeField(page).pressSequentially('1234');
  await refusePin(page);
  await expect(page.getByText('Фото документов')).toBeVisible();
  await backKey(page);
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
});

test('a customer sets a PIN, and enters with their face or with the PIN from then on', async ({ page }) => {
  const typePin = async (pin: string) => {
    for (const digit of pin) await press(page, digit);
  };
  /** An impatient second press on the same place. */
  const pressAgain = async () => {
    await page.mouse.down();
    await page.mouse.up();
  };
  const menu = page.getByRole('button', { name: 'Меню' });

  await openPhonePage(page);
  await page.evaluate(() => phone.biometry.answer('FaceID', true));
  await askForCode(page, '+79006150001');
  await codeField(page).pressSequentially('1234');
  await press(page, 'Хорошо');
  // The PIN pad may now lie under the pointer. Were this press taken as a digit, the four that
  // follow would be shifted by one.
  await pressAgain();
  await typePin('1234');
  await expect(heading(page, 'Повторите PIN-код')).toBeVisible();
  await press(page, 'Назад');
  await pressAgain();
  // Another PIN than the first try: going back must have forgotten 1234, or 5678 would fail as its
  // repetition.
  await typePin('5678');
  await expect(heading(page, 'Повторите PIN-код')).toBeVisible();
  await typePin('5678');
  await expect(heading(page, 'Повторите PIN-код')).toBeHidden();
  await press(page, 'Хорошо');
  await expect(menu).toBeVisible();

  await page.reload();
  // The face is recognised, so the menu opens without a digit being typed.
  await expect(menu).toBeVisible();

  // From here the face is refused, which leaves the PIN as the only way in; it is first typed
  // wrong by one digit.
  await page.evaluate(() => phone.biometry.answer('FaceID', false));
  await page.reload();
  await typePin('5679');
  await press(page, 'OK');
  await typePin('5678');
  await expect(menu).toBeVisible();
});

test('the keyboard of a small phone leaves the next step in sight', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openPhonePage(page);
  // The keyboard is imitated by cutting 253 pixels off the height, which leaves 315 for the page.
  await page.setViewportSize({ width: 320, height: 568 - 253 });
  await expect(page.getByRole('button', { name: 'Продолжить' })).toBeInViewport({ ratio: 1 });

  await askForCode(page, '+79006130001');
  await expect(codeField(page)).toBeInViewport({ ratio: 1 });
  await expect(page.getByText(/Позвонить ещё раз через/)).toBeInViewport({ ratio: 1 });
});
