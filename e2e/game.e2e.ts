/*
 * Takes one driver through the whole New Year game, from joining to the rent screen after the
 * prize. The stages that would take days are set from outside with control, and a reload follows
 * before the page is expected to show them. The steps build on each other, so their order can't
 * change.
 */
import { expect, test } from '@playwright/test';

import { control, heading, press, signIn } from './steps';

test('a driver joins the New Year game, looks at the rating, wins and claims the prize', async ({ page }) => {
  const phone = '+79004150150';
  await signIn(page, phone);
  await expect(page.getByText('Тарифы')).toBeVisible();
  await page.reload(); // customers with a running rent begin on its screen
  await press(page, /Новогодняя игра и призы/);
  await press(page, 'Вступить в игру');

  const name = page.getByRole('textbox', { name: 'Имя игрока' });
  // The taken name has to be tried first; fill replaces the whole text, so the second name starts
  // from an empty field.
  await name.fill('racer');
  await expect(page.getByText('Имя игрока уже занято')).toBeVisible();
  await name.fill('Ласточка 7');
  await press(page, 'Хорошо');
  await expect(page.getByText(/Игра начнётся завтра/i)).toBeVisible();

  await control(page, phone, { rent: { game: { statusGame: 'STARTED', currentDay: 4 } } });
  await page.reload();
  await press(page, 'Общий рейтинг');
  await expect(page.getByText('Северный ветер')).toBeVisible();

  await control(page, phone, { rent: { game: { status: 'WaitCompletion', hasWon: true } } });
  await page.reload();
  await expect(heading(page, 'Вы выиграли!')).toBeVisible();
  await press(page, 'Получить приз');
  // While the dialog fades out, there are two buttons of this name.
  await expect(heading(page, 'Вы выиграли!')).toBeHidden();
  // The last two digits are the check number of the first nine: 9+8+14+12+15+12+12+8+5 = 95. A
  // made-up number would not add up.
  await page.getByRole('textbox', { name: 'Номер СНИЛС' }).fill('11223344595');
  await page.getByRole('textbox', { name: 'ИНН' }).fill('500100732259');
  await page.getByRole('textbox', { name: 'Город' }).fill('Москва');
  await page.getByRole('textbox', { name: 'Улица, дом, квартира' }).fill('Тверская, 1, 1');
  // Eleven bare digits went in, and the field shows them grouped as 3-3-3 and 2.
  await expect(page.getByRole('textbox', { name: 'Номер СНИЛС' })).toHaveValue('112-233-445 95');

  const call = 'nest-carvesta/new-year-promo/get-gift';
  // One failure only: the first press meets the error, the second goes through with the form as it
  // was, since nothing is filled in again.
  await control(page, phone, { fail: { call, error: { code: 500, message: 'Broken' }, times: 1 } });
  await press(page, 'Получить приз');
  await expect(page.getByText('Что-то пошло не так')).toBeVisible();
  await press(page, 'Получить приз');
  await expect(heading(page, 'Поздравляем!')).toBeVisible();
  await press(page, 'Отлично');
  await press(page, /^Vizezad Dorna/);
  await expect(page.getByText('График платежей')).toBeVisible();
  await expect(page.getByText('Новогодняя игра')).toBeHidden();
});
