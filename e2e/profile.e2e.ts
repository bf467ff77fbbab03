/*
 * Covers the profile screen: changing the e-mail, asking for the account to be deleted, and
 * setting, changing and removing the PIN. openProfile signs in and shows the screen directly.
 * Reloads stand for a restart of the application, which is where a PIN has to be asked for, or no
 * longer asked for.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, heading, press, signIn } from './steps';

const pinSwitch = (page: Page) => page.getByRole('switch', { name: 'Вход по PIN-коду' });

async function openProfile(page: Page, phone: string) {
  await signIn(page, phone);
  await page.evaluate(() => globalThis.phone.show('Profile'));
  await expect(page.getByText(/^\+7 900/).last()).toBeVisible(); // the side menu knows it too
}

/**
 * The PIN pad has a button for each digit, so '1357' is four presses in that order.
 */
async function typePin(page: Page, pin: string) {
  for (const digit of pin) await press(page, digit);
}

test('the e-mail is changed, and the account deleted once', async ({ page }) => {
  await openProfile(page, '+79004141101');
  const email = page.getByRole('textbox', { name: 'E-mail' });
  // An address without a dot in its domain has to be refused before the good one is saved.
  await email.fill('anna@mail');
  await press(page, /^Сохранить/);
  await expect(page.getByText(/ в виде name@example.com/)).toBeVisible();
  await email.fill('anna@mail.ru');
  await press(page, /^Сохранить/);
  // The button disappears once there is nothing left to save, which tells the test that the change
  // went through.
  await expect(page.getByRole('button', { name: /^Сохранить/ })).toBeHidden();

  await press(page, /^Удалить аккаунт/);
  // The sheet comes filled with the address just saved, not the one the page began with.
  await expect(page.getByRole('dialog').getByRole('textbox')).toHaveValue('anna@mail.ru');
  await press(page, 'Да, удалить');
  await expect(page.getByPlaceholder('0000')).toBeVisible();
  await backKey(page); // one step, not out of the sheet
  await press(page, 'Да, удалить');
  await page.getByPlaceholder('0000').fill('1101');
  await page.getByRole('button', { name: 'Подтвердить запрос' }).dblclick();
  await expect(page.getByText(/^Запрос отправлен/)).toBeVisible();
  await press(page, 'Хорошо');
  await expect(page.getByText('Тарифы')).toBeVisible();

  await page.evaluate(() => globalThis.phone.show('Profile'));
  // The pattern is tied to both ends, so it matches only an entry that already carries the mark of
  // a request in progress.
  await press(page, /^Удалить аккаунт.*В обработке$/);
  await expect(page.getByRole('dialog').getByText('anna@mail.ru')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Да, удалить' })).toBeHidden();
});

test('a PIN is set, half changed and taken off', async ({ page }) => {
  await openProfile(page, '+79004141201');
  await pinSwitch(page).click();
  await expect(heading(page, /Придумайте PIN-код/)).toBeVisible();
  await backKey(page);
  await expect(pinSwitch(page)).not.toBeChecked(); // nothing is locked without a PIN

  await pinSwitch(page).click();
  await typePin(page, '1357');
  await expect(heading(page, 'Повторите PIN-код')).toBeVisible();
  await typePin(page, '1357');

  await press(page, 'Изменить PIN-код');
  // Changing starts with the present PIN; the new one is asked for only after that.
  await typePin(page, '1357');
  await expect(heading(page, /Придумайте PIN-код/)).toBeVisible();
  // Leaving here breaks off the change halfway, and the reload below shows which PIN counts.
  await backKey(page);

  await page.reload();
  await expect(heading(page, 'Введите PIN-код')).toBeVisible();
  await typePin(page, '1357'); // the old one still holds
  await expect(page.getByText('Тарифы')).toBeVisible();

  await page.evaluate(() => globalThis.phone.show('Profile'));
  await pinSwitch(page).click();
  // Taking the PIN off needs the PIN as well, and the switch goes off only afterwards.
  await typePin(page, '1357');
  await expect(pinSwitch(page)).not.toBeChecked();
  await page.reload();
  await expect(page.getByText('Тарифы')).toBeVisible();
});
