/*
 * Follows one customer from guest to signed in and out again, with the notification centre and the
 * operator chat in between. All of it runs on the account of PHONE, which silenceDialogs resets
 * before the sign-in, so that each run meets the same two unread messages.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, chooseCity, control, enterAsGuest, identify, press } from './steps';

const PHONE = '+79006200015';

/** This customer has a dialog of every kind waiting, which would cover the screens. */
async function silenceDialogs(page: Page) {
  const account = { news: [], documentNotices: [], periodApplication: null };
  // Despite its name, this entry carries no error here: the call is answered with an empty list.
  const fail = { call: 'client/receivingInvitations', answer: [] };
  await control(page, PHONE, { reset: true, account, fail });
}

test('a customer signs in from the menu, reads their messages, writes to the operator and signs out', async ({
  page,
}) => {
  await silenceDialogs(page);
  await enterAsGuest(page);
  await page.getByRole('button', { name: 'Меню' }).dblclick(); // an impatient hand
  await press(page, 'Войти');
  await identify(page, PHONE);

  const messages = page.getByRole('button', { name: 'Центр уведомлений' });
  // The badge counts the unread messages, and opening the centre is what clears it.
  await expect(messages).toHaveText('2');
  await messages.click();
  await expect(page.getByText('Новые', { exact: true })).toBeVisible();
  await expect(page.getByText('Документы проверены')).toBeVisible();

  await page.getByRole('tab', { name: 'Чат с оператором' }).click();
  await page.getByRole('textbox').fill('Можно ли забрать машину в субботу?');
  await press(page, 'Отправить');
  await expect(page.getByText('Сообщение отправлено')).toBeVisible();

  await backKey(page);
  await expect(messages).toHaveText('');
  await messages.click();
  await expect(page.getByText('Документы проверены')).toBeVisible();
  // The message itself stays on the second visit; only the heading for new ones goes.
  await expect(page.getByText('Новые', { exact: true })).toBeHidden();

  await backKey(page);
  await press(page, 'Меню');
  // The number of PHONE, grouped for reading, shows whose menu this is.
  await expect(page.getByText('+7 900 620 00 15')).toBeInViewport();
  await press(page, 'Выйти');
  await chooseCity(page); // whoever comes next may live elsewhere
  await expect(page.getByRole('button', { name: 'Войти' })).toBeInViewport();
});
