/*
 * Checks the home screen for guests and for customers: tariff cards, city choice, menu, debts and
 * offers. Guests come in through enterAsGuest and customers through signIn with an account
 * prepared for the case. Much of it is about coming back, where scroll position, focus and the
 * colour of the status bar must be as they were left.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, enterAsGuest, heading, press, signIn } from './steps';

const card = (page: Page, tariff: string) => page.getByRole('button', { name: tariff });

test('a guest looks at the tariffs of another city and opens one', async ({ page }) => {
  await enterAsGuest(page, 'Казань');
  // The s flag lets the dot cross line breaks inside the card, and \s also accepts the
  // non-breaking spaces of a price such as 45 000 ₽.
  await expect(card(page, 'Vizezad')).toHaveText(/^\d+ авто в наличии.*от \d\d\s\d{3}\s₽ \/ мес\.$/s);
  // Kept as plain text, since a locator would read the card anew after the city has changed.
  const inKazan = await card(page, 'Vizezad').textContent();
  await press(page, 'Казань');
  await page.getByText('Москва', { exact: true }).click();
  // Waiting for a filled card comes first; a card still loading would differ from the one in Kazan
  // as well, and the next check would prove nothing.
  await expect(card(page, 'Vizezad')).toHaveText(/авто в наличии/);
  await expect(card(page, 'Vizezad')).not.toHaveText(inKazan ?? '');

  await card(page, 'Country').scrollIntoViewIfNeeded();
  await expect(page.getByRole('button', { name: 'Меню' })).toBeInViewport();
  expect(await page.evaluate(() => phone.getStatusBar())).toBe('dark');
  await card(page, 'Vavova').click();
  await expect(heading(page, 'Тарифы')).not.toBeInViewport();
  await backKey(page);

  // The screen is where it was, and the clock is still readable.
  await expect(card(page, 'Country')).toBeInViewport();
  // Polled, unlike the first reading, because the bar may change only a moment after the screen is
  // back.
  await expect.poll(() => page.evaluate(() => phone.getStatusBar())).toBe('dark');
});

test('a guest who has been home starts there next time', async ({ page }) => {
  await enterAsGuest(page, 'Казань');
  await expect(card(page, 'Vizezad')).toHaveText(/авто в наличии/);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Казань' })).toBeVisible();
  await expect(card(page, 'Vizezad')).toBeInViewport();
});

test('a keyboard passes over the closed menu, and is back where it opened something', async ({ page }) => {
  await enterAsGuest(page);
  const [menu, city] = ['Меню', 'Москва'].map((name) => page.getByRole('button', { name }));
  await menu.focus();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  // One Tab from the menu button lands on the first button inside the open menu.
  await expect(page.getByRole('button', { name: 'Войти' })).toBeFocused();
  await backKey(page);
  await expect(menu).toBeFocused();
  await page.keyboard.press('Tab');
  // With the menu closed again, the same Tab has to skip its buttons and reach the city.
  await expect(city).toBeFocused();

  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', { name: 'Москва' })).toBeFocused();
  await backKey(page);
  await expect(city).toBeFocused();
});

test('a customer with debts is led to them', async ({ page }) => {
  await signIn(page, '+79006300014');
  await card(page, 'Vizezad').click();
  await expect(heading(page, 'Похоже, у вас есть задолженность')).toBeVisible();
  await backKey(page);
  await card(page, 'Vozodered').click();
  await press(page, 'Перейти к штрафам');
  await expect(page.getByText('Штрафы и перерасчёты')).toBeVisible();
});

test('a customer follows what the service offers', async ({ page }) => {
  await signIn(page, '+79006300016');
  await press(page, /Обновите фото документов/);
  await press(page, 'Отказаться');
  // The notice can be pressed a second time only because refusing leaves it in place.
  await press(page, /Обновите фото документов/);
  await press(page, 'Подтвердить');
  await expect(page.getByText('Загрузка документов')).toBeVisible();
  await backKey(page);

  const offer = page.getByText('Продлите подписку');
  const nextOffer = page.getByText('Следующий автомобиль без очереди');
  await offer.scrollIntoViewIfNeeded();
  await expect(nextOffer).not.toBeInViewport();
  // A page that has just moved takes no fingers for a moment.
  await expect(async () => {
    // Measured anew in each try, as the page may still be moving. A null box, from an offer that
    // isn't visible, falls back to the top edge, and the try then fails and is repeated.
    const { y } = (await offer.boundingBox()) ?? { y: 0 };
    await page.mouse.move(300, y);
    await page.mouse.down();
    // A swipe of 240 pixels to the left in 8 moves of 30, since a single jump may not be taken for
    // a drag.
    await page.mouse.move(60, y, { steps: 8 });
    await page.mouse.up();
    await expect(nextOffer).toBeInViewport({ timeout: 1000 });
  }).toPass();
  await nextOffer.click();
  await expect(nextOffer).toBeHidden();
});
