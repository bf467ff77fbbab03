import { expect, test } from '@playwright/test';
import type { APIRequestContext, Page } from '@playwright/test';

const PHONE = '+79006200015';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const backKey = (page: Page) => page.keyboard.press('Escape');

/** This customer has a dialog of every kind waiting, which would cover the screens. */
async function silenceDialogs(request: APIRequestContext) {
  const account = { news: [], documentNotices: [], periodApplication: null };
  const fail = { call: 'client/receivingInvitations', answer: [] };
  await request.post('/control', { data: { phone: PHONE, reset: true, account, fail } });
}

async function signInFromMenu(page: Page) {
  await page.goto('/');
  await press(page, 'Войти');
  await page.getByText('Москва', { exact: true }).click();
  await press(page, 'Меню');
  await press(page, 'Войти');
  await page.getByRole('textbox').fill(PHONE);
  await page.getByRole('checkbox').click();
  await press(page, 'Продолжить');
  await page.getByRole('textbox').pressSequentially('1234');
  await press(page, 'Отмена'); // the offer of a PIN
}

test('a customer signs in from the menu, reads their messages, writes to the operator and signs out', async ({
  page,
  request,
}) => {
  await silenceDialogs(request);
  await signInFromMenu(page);

  const messages = page.getByRole('button', { name: 'Центр уведомлений' });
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
  await expect(page.getByText('Новые', { exact: true })).toBeHidden();

  await backKey(page);
  await press(page, 'Меню');
  await expect(page.getByText('+7 900 620 00 15')).toBeInViewport();
  await press(page, 'Выйти');
  await expect(page.getByRole('button', { name: 'Войти' })).toBeInViewport();
});
