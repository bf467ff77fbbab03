/*
 * Drives the fines list and the saved cards through a real page, from sign-in to the state left
 * after a payment or a removal. openFines and openCards each sign in with the phone number given
 * and then jump straight to their screen, so a test begins where its subject is. The results are
 * read as counts of buttons, which is why the starting number matters: three payable fines become
 * two.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { press, signIn, waitForFrame } from './steps';

const gatewayOf = (page: Page) => page.frameLocator('iframe');
/**
 * The exact name keeps out longer names that merely contain this word, so the count stays the
 * number of payable fines.
 */
const payButtons = (page: Page) => page.getByRole('button', { name: 'Оплатить', exact: true });
const cards = (page: Page) => page.getByRole('button', { name: /MIR/ });

async function openFines(page: Page, phone: string) {
  await signIn(page, phone);
  // The parameter phone hides the global of the same name from the type checker, hence globalThis;
  // the function itself runs in the browser.
  await page.evaluate(() => globalThis.phone.show('PaymentCenter'));
  await press(page, /^Штрафы и перерасчёты/);
  await expect(payButtons(page)).toHaveCount(3);
}

async function openCards(page: Page, phone: string) {
  await signIn(page, phone);
  await page.evaluate(() => globalThis.phone.show('CreditCardList'));
}

async function removeCard(page: Page, digits: string) {
  // Holding the button for 800 ms makes this a long press, which brings up the removal instead of
  // an ordinary tap.
  await page.getByRole('button', { name: digits }).click({ delay: 800 });
  await press(page, 'Удалить');
  // Several buttons may bear this name by now, and last() takes the one latest in the document.
  // The second click of the pair must do no harm.
  await page.getByRole('button', { name: 'Удалить', exact: true }).last().dblclick();
}

test('a fine is looked at with its photos, and paid once', async ({ page }) => {
  await openFines(page, '+79007118114');
  await page
    .getByRole('button', { name: /^Штраф за нарушение ПДД/ })
    .first()
    .click();
  await press(page, /^Фото с камеры/);
  await press(page, 'Закрыть');
  // No first() here: a locator that matches several buttons throws on a click, so this also
  // demands that a single pay button is left on the opened fine.
  await payButtons(page).dblclick();
  await waitForFrame(page);
  await gatewayOf(page).getByRole('button', { name: 'Оплатить' }).click();
  await press(page, 'Отлично');
  await expect(payButtons(page)).toHaveCount(2);
  await expect(page.getByText('Оплачено')).toHaveCount(3);
});

test('a payment left before its end is not offered again once it went through', async ({ page }) => {
  await openFines(page, '+79007118214');
  await payButtons(page).first().click();
  await waitForFrame(page);
  await page.route('**/gateway/*', async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    // With maxRedirects 0 the answer comes back to the test instead of being followed. The route
    // is never fulfilled, so the page goes on waiting.
    await route.fetch({ maxRedirects: 0 }); // the gateway has taken the money, and nobody learns it
  });
  await gatewayOf(page).getByRole('button', { name: 'Оплатить' }).click();
  // Nothing on the page tells that the gateway is done, so the test waits a fixed time before it
  // leaves.
  await page.waitForTimeout(500);
  await press(page, 'Назад');
  await expect(payButtons(page)).toHaveCount(2);
});

test('a card is added and removed', async ({ page }) => {
  await openCards(page, '+79007118301');
  await press(page, 'Добавить');
  await press(page, 'Далее');
  await gatewayOf(page).getByRole('button', { name: 'Оплатить' }).click();
  await expect(cards(page)).toHaveCount(2);
  await removeCard(page, '5528');
  await expect(cards(page)).toHaveCount(1);
});

test('a card that has to stay says why', async ({ page }) => {
  await openCards(page, '+79007118414');
  await removeCard(page, '4417');
  await expect(page.getByText('Карту нельзя удалить, пока не погашена задолженность.')).toBeVisible();
  await press(page, 'Хорошо');
  await expect(cards(page)).toHaveCount(1);
});
