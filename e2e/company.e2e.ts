/*
 * Registers a company through the pages of its form: company, legal details, bank, accounts and
 * e-mail. On the way the test enters numbers with a wrong check digit, goes back over filled pages
 * and has the last call refused once. After each of these the fields must still hold what was
 * typed or picked.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, control, press, signIn } from './steps';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

test('a company registers, and loses nothing by a look back', async ({ page }) => {
  const phone = '+79004180003';
  await signIn(page, phone);
  // The callback runs in the page, where the app has a global named phone. The prefix globalThis
  // is needed because a local phone, the number, hides that name here.
  await page.evaluate(() => globalThis.phone.show('LegalStatus'));
  await page.getByRole('button', { name: /Юридическое лицо/ }).click();
  await expect(field(page, 'ИНН')).toBeVisible();
  await backKey(page); // a sign-out only from the first page
  await page.getByRole('button', { name: /Юридическое лицо/ }).click();

  // The last digit of an ИНН is a check digit. For 770512345 the weighted sum is 156, which leaves
  // 2 when divided by 11, so 3 is wrong and the 2 expected below is right.
  await field(page, 'ИНН').fill('7705123453');
  await press(page, 'Продолжить');
  await expect(page.getByText('В номере ошибка, проверьте цифры')).toBeVisible();
  await field(page, 'Наименование').fill('северный');
  await page.getByRole('button', { name: /СЕВЕРНЫЙ ПУТЬ/ }).click();
  await expect(field(page, 'ИНН')).toHaveValue('7705123452');
  await press(page, 'Продолжить');

  // The form is switched away and back, so the steps below go on with the last one, Организация.
  for (const form of ['Индивидуальный предприниматель', 'Организация']) {
    await page.getByRole('button', { name: /Организационная форма/ }).click();
    await page.getByRole('radio', { name: form }).click();
  }
  // The thirteenth digit is the remainder of the first twelve by 11. 102770012345 divides evenly,
  // so it must be 0 and not 1. The click on the next field leaves this one, after which the error
  // is expected.
  await field(page, 'ОГРН').fill('1027700123451');
  await field(page, 'КПП').click();
  await expect(page.getByText('В номере ошибка, проверьте цифры')).toBeVisible();
  await field(page, 'ОГРН').fill('1027700123450');
  await field(page, 'Почтовый адрес с индексом').fill('101000, Москва, а/я 7');
  await press(page, 'Продолжить');

  await field(page, 'БИК').fill('0445');
  await page.getByRole('button', { name: /ГАВАНЬ/ }).click();
  await press(page, 'Продолжить');

  await field(page, 'Расчётный счёт').fill('40702810500000000001');
  await field(page, 'Корреспондентский счёт').fill('30101810900000000987');
  // Twice back leads from the accounts past the bank to the postal address, and twice forward
  // returns to the accounts.
  await backKey(page);
  await backKey(page);
  await expect(field(page, 'Почтовый адрес с индексом')).toHaveValue('101000, Москва, а/я 7');
  await press(page, 'Продолжить');
  await press(page, 'Продолжить');
  await expect(field(page, 'Расчётный счёт')).toHaveValue('40702810500000000001');
  await press(page, 'Продолжить');

  await field(page, 'E-mail').fill('firm@example.com');
  // The refusal comes as an ordinary answer with a status, not as a failed call, and only once, so
  // the second press succeeds.
  const refusal = { call: 'organization/addOrgInfo', answer: { status: 'refused' }, times: 1 };
  await control(page, phone, { fail: refusal });
  await press(page, 'Продолжить');
  await expect(page.getByText(/Что-то пошло не так/)).toBeVisible();
  await expect(field(page, 'E-mail')).toHaveValue('firm@example.com');
  await press(page, 'Продолжить');
  await expect(page.getByText('Ждём проверки документов')).toBeVisible();
  await press(page, 'Продолжить');
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
});
