import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, control, heading, press, signIn } from './steps';

/** Signs in, and starts anew with the rent in hand. */
async function begin(page: Page, phone: string) {
  await signIn(page, phone);
  await page.reload();
}

test('a booked car is unlocked, inspected and driven off, though each step fails at first', async ({
  page,
}) => {
  const phone = '+79007210121';
  // With times at 1 only the next such call is answered with 500; the same button pressed again
  // gets through.
  const failOnce = (call: string) =>
    control(page, phone, { fail: { call, status: 500, body: '', times: 1 } });
  await begin(page, phone);

  await press(page, 'Забрать автомобиль');
  await failOnce('driving/checkVehicle');
  await press(page, 'Продолжить');
  await expect(page.getByText('Нет связи с автомобилем')).toBeVisible();
  await press(page, 'Продолжить');

  await expect(page.getByText('Салон чистый')).toBeVisible();
  // Nothing of the failed attempt may still lie over the inspection.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Продолжить');
  await failOnce('driving/startSession');
  await press(page, 'ПРИНИМАЮ');
  await expect(page.getByText('Что-то пошло не так')).toBeVisible();
  // The second try is a hasty double press, which has to end on the same screen as a single one.
  await page.getByRole('button', { name: 'ПРИНИМАЮ' }).dblclick();
  await expect(heading(page, 'Готово!')).toBeVisible();
  await press(page, 'Поехали!');
  await expect(heading(page, 'Vizezad')).toBeVisible();
});

test('while one car is taken over, the other one stays within reach', async ({ page }) => {
  const phone = '+79007210333';
  await begin(page, phone);
  await control(page, phone, { rent: { statuses: ['CHECKING'] } });
  await press(page, /Marisol/);
  await expect(page.getByText('Салон чистый')).toBeVisible();
  // Going back must leave the car within reach, so that the inspection can be opened again.
  await backKey(page);
  await press(page, /Marisol/);
  await expect(page.getByText('Салон чистый')).toBeVisible();
  await page.reload();
  await press(page, /Harlow/);
  await expect(heading(page, 'Vizezad')).toBeVisible();
});

test('a damage is recorded once, and told so, though the answer is lost', async ({ page }) => {
  const phone = '+79007210227';
  await begin(page, phone);

  await press(page, 'Карта повреждений');
  await press(page, 'Добавить повреждение');
  await press(page, 'Крыша');
  await page.getByRole('button', { name: /^Вмятина/ }).click();
  await press(page, 'Сделать фото');
  await press(page, 'Принять');

  // Photos take their time on a slow phone, and the customer takes the next one meanwhile.
  const addPhotos = page.getByRole('button', { name: 'Добавить ещё фото' });
  await addPhotos.waitFor();
  await page.evaluate(() => {
    // Kept before the replacement is put in place: looked up later, the name would lead readSlowly
    // to itself without end.
    const read = globalThis.createImageBitmap;
    const readSlowly = async (photo: Blob) => {
      // A second and a half for each photo, so that the next one is begun while the last is still
      // being read.
      await new Promise((done) => setTimeout(done, 1500));
      return read(photo);
    };
    Object.assign(globalThis, { createImageBitmap: readSlowly });
  });
  // Two photos on top of the first make three, which is why 'Фото 3' is looked for at the end.
  for (let count = 0; count < 2; count++) {
    await addPhotos.click();
    await press(page, 'Сделать фото');
    await press(page, 'Принять');
  }

  const fail = { call: 'damage/put', change: { code: 500 }, times: 1 }; // it has been recorded by then
  await control(page, phone, { fail });
  await press(page, 'Подтвердить');
  await press(page, 'Хорошо');
  await press(page, 'Карта повреждений');
  // Had the lost answer led to a second record, the roof would be listed twice.
  await expect(page.getByText('Крыша')).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Фото 3' })).toHaveCount(1);
});
