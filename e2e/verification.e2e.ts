import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, control, press, signIn } from './steps';

/**
 * The tests rely on this order: the first two are taken before the restart, and slice(2) gives the
 * other three. Each pattern is tied to the start of the button's name, leaving what follows open.
 */
const documents = [
  /^Паспорт, разворот с фото/,
  /^Права, лицевая/,
  /^Паспорт, разворот с регистрацией/,
  /^Права, обратная/,
  /^Селфи/,
];

async function photograph(page: Page, document: RegExp) {
  await page.getByRole('button', { name: document }).click();
  await press(page, 'Сделать фото');
  await press(page, 'Принять');
}

/**
 * Gives back the promise of the assertion, so it has to be awaited.
 */
const ready = (page: Page, count: number) => expect(page.getByText(`Готово ${count} из 5`)).toBeVisible();

async function photographAll(page: Page) {
  for (const [index, document] of documents.entries()) {
    await photograph(page, document);
    // Waiting for the counter after each photo, 1 after the first and 5 after the last, shows that
    // none was dropped on the way.
    await ready(page, index + 1);
  }
}

/** The photos that lie on the phone. */
const countPhotoFiles = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // Opened without a version, the database is taken as the application made it. The store
        // has to exist by then, as transaction() throws for an unknown one.
        indexedDB.open('files').onsuccess = ({ target }) => {
          const { result: database } = target as IDBOpenDBRequest;
          // The keys are the paths, so the photos themselves need not be read.
          const paths = database.transaction('files').objectStore('files').getAllKeys();
          paths.onsuccess = () =>
            resolve(paths.result.filter((path) => String(path).endsWith('.jpg')).length);
        };
      }),
  );

test('a newcomer proves who they are, with a restart in the middle', async ({ page }) => {
  await signIn(page, '+79007010003');
  await photograph(page, documents[0]);
  await photograph(page, documents[1]);
  await ready(page, 2);

  await page.reload();
  await ready(page, 2);
  // Retaking discards the old photo at once: whoever then goes back without a new one is left with
  // 1 of 5.
  await page.getByRole('button', { name: documents[0] }).click();
  await press(page, 'Переснять');
  await backKey(page);
  await ready(page, 1);
  // Polled, because the file may go a little later than the counter changes.
  await expect.poll(() => countPhotoFiles(page)).toBe(1);
  await photograph(page, documents[0]);
  // One photo was left, one has been retaken, and these three make five.
  for (const document of documents.slice(2)) await photograph(page, document);
  await ready(page, 5);

  await press(page, 'Продолжить');
  await page.getByRole('textbox').fill('anna@example.com');
  await page.getByRole('button', { name: 'Продолжить' }).dblclick();
  await press(page, 'Далее');
  const gateway = page.frameLocator('iframe');
  await expect(gateway.getByLabel('E-mail для чека')).toHaveValue('anna@example.com');
  // Once they have been sent, the photos must not stay on the phone.
  await expect.poll(() => countPhotoFiles(page)).toBe(0);
  await gateway.getByRole('button', { name: 'Оплатить' }).click();

  await expect(page.getByText('Нужно немного подождать')).toBeVisible();
  // The result comes only after a wait, hence the longer limit.
  await expect(page.getByText('Поздравляем!')).toBeVisible({ timeout: 30_000 });
  await press(page, 'Продолжить');
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
});

test('no photo is lost with the connection, and only a press sends them again', async ({ page }) => {
  const phone = '+79007020004';
  const call = 'customer/client/image';
  await signIn(page, phone);
  await photographAll(page);

  // Broken off by the stand-in, the upload could be repeated by the browser itself.
  await page.route(`**/${call}`, (route) => route.abort('connectionreset'), { times: 1 });
  await press(page, 'Продолжить');
  await expect(page.getByText('Проверьте подключение к интернету.')).toBeVisible();
  await press(page, 'Отменить');
  // Neither the broken connection nor cancelling may cost a photo.
  await ready(page, 5);

  // This time the service does answer, but refuses, so another message is expected than for a lost
  // connection.
  const body = '{"error":{"code":400,"message":"A photo is missing"}}';
  await control(page, phone, { fail: { call, times: 1, status: 400, body } });
  await press(page, 'Продолжить');
  await expect(page.getByText(/Фотографии не приняты/)).toBeVisible();
  // Sends the same photos again; none is taken anew.
  await press(page, 'Попробовать ещё раз');
  await expect(page.getByText('Нужно немного подождать')).toBeVisible();
  await backKey(page);
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
});

// The middle value ends the phone number, +79007030005 for the first. A check to be repeated leads
// back to the photos with the counter at 0.
for (const [outcome, row, message] of [
  ['passed', '05', 'Поздравляем!'],
  ['to be repeated', '06', 'Готово 0 из 5'],
  ['refused', '07', 'Сожалеем'],
])
  test(`who waits learns that the check is ${outcome}`, async ({ page }) => {
    await signIn(page, `+790070300${row}`);
    await expect(page.getByText(message)).toBeVisible({ timeout: 30_000 });
  });

test('a refused card can be tried again', async ({ page }) => {
  await signIn(page, '+79007040008');
  await press(page, 'Далее');
  // A frame locator is resolved at each use, so it also finds the gateway opened for the second
  // try.
  const gateway = page.frameLocator('iframe');
  await gateway.getByRole('link', { name: 'Отказать в оплате' }).click();
  await expect(page.getByText('Оплата не прошла')).toBeVisible();
  await press(page, 'Попробовать ещё раз');
  await gateway.getByRole('button', { name: 'Оплатить' }).click();
  await expect(page.getByText('Нужно немного подождать')).toBeVisible();
});

test('who refused the camera can allow it on the way', async ({ page }) => {
  await signIn(page, '+79007050003');
  await page.evaluate(() => phone.camera.allow(false));
  await page.getByRole('button', { name: documents[0] }).click();
  await press(page, 'Хорошо');
  // Imitates a visit to the system's settings: the permission changes while the application is
  // away, and it can notice on coming back.
  await page.evaluate(() => {
    phone.foreground.leave();
    phone.camera.allow(true);
    phone.foreground.comeBack();
  });
  await press(page, 'Сделать фото');
  await expect(page.getByRole('button', { name: 'Принять' })).toBeVisible();
});
