import { expect, test } from '@playwright/test';

import { backKey, heading, press, signIn } from './steps';

// The first value ends the phone number, so '04' signs in as +79006400004; the last one is the
// text that customer has to land on.
for (const [row, customer, firstScreen] of [
  ['01', 'without a rent', 'Тарифы'],
  ['04', 'whose documents were not readable', 'Фото документов'],
  ['08', 'without a card', 'Привязка карты'],
  ['22', 'who is taking the car over', 'Акт приёма ТС'],
  ['31', 'with an unpaid bill', 'Расходы поездки'],
]) {
  test(`a customer ${customer} starts where they have to go on`, async ({ page }) => {
    await signIn(page, `+790064000${row}`);
    await page.reload();
    await expect(page.getByText(firstScreen, { exact: true })).toBeVisible();
    // There is nothing to go back to from here: the same screen has to stand after the key.
    await backKey(page);
    await expect(page.getByText(firstScreen, { exact: true })).toBeVisible();
  });
}

test('what a notification leads to waits behind the PIN', async ({ page }) => {
  const typePin = async () => {
    for (const digit of '1357') await press(page, digit);
  };
  // 'Хорошо' accepts the offer of a PIN, which identify otherwise declines with 'Отмена'.
  await signIn(page, '+79006401001', 'Хорошо');
  await typePin();
  await expect(heading(page, 'Повторите PIN-код')).toBeVisible();
  await typePin();
  await expect(heading(page, 'Повторите PIN-код')).toBeHidden();

  // Set before the reload, so that the next start finds it as its cause.
  await page.evaluate(() => phone.push.startedBy({ action: 'YOU_ARE_FINED' }));
  await page.reload();
  await expect(heading(page, 'Введите PIN-код')).toBeVisible();
  // A second notification comes while the application is locked. Neither it nor the screen behind
  // the first may show before the PIN, not even after the back key.
  await page.evaluate(() => phone.push.deliver({ title: 'Машина готова' }));
  await backKey(page);
  await expect(page.getByText('Машина готова')).toBeHidden();
  await typePin();

  await expect(page.getByText('Штрафы и перерасчёты')).toBeVisible();
  await expect(page.getByText('Машина готова')).toBeVisible();
  await press(page, 'Скрыть уведомление');
  await backKey(page);
  await expect(page.getByText('Тарифы')).toBeVisible();
});

test('whatever the service has to say comes one after the other', async ({ page }) => {
  await signIn(page, '+79006402015');
  const dialog = page.getByRole('dialog');
  // The title comes first, then the buttons to press in turn. The invitation stands here twice
  // because it is met, and declined, twice.
  for (const [title, ...answers] of [
    ['Паспорт скоро закончится', 'Понятно'],
    ['Права уже загружены', 'Понятно'],
    ['Приглашение стать доп. водителем', 'Отказаться', 'Не становиться доп. водителем'],
    ['Приглашение стать доп. водителем', 'Отказаться', 'Не становиться доп. водителем'],
    ['Дополнительный месяц', 'Подтвердить'],
  ]) {
    await expect(heading(page, title)).toBeVisible();
    // Two dialogs lying over each other would make this 2.
    await expect(dialog).toHaveCount(1);
    for (const answer of answers) await press(page, answer);
  }
  await expect(heading(page, 'Новый Pelion уже в подписке')).toBeInViewport();
  await backKey(page);
  await expect(heading(page, 'Новый Pelion уже в подписке')).toBeHidden();
  await press(page, 'Меню');
  await expect(page.getByText('+7 900 640 20 15')).toBeInViewport();
});
