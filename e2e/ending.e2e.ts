/*
 * Takes a running rent to its end or its extension in the browser, and an ended one to its unpaid
 * bill. openRent reloads the page after the sign-in, and after the offer if a test needs one, so
 * that the app starts with the rent. watchCalls collects what was sent with a call, which lets the
 * tests check that pressing twice sends it once and that nothing is sent too early.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { control, heading, press, signIn, waitForFrame, waitForOffer } from './steps';

/** Customers with a running rent begin on its screen. */
async function openRent(page: Page, phone: string, offer?: string) {
  await signIn(page, phone);
  if (offer) await waitForOffer(page, offer);
  await page.reload();
  await expect(page.getByText('До конца периода осталось')).toBeVisible();
}

/** What the service was sent with these calls. */
function watchCalls(page: Page, name: string) {
  // The list is returned at once and goes on filling while the test runs, so a check sees the
  // calls made up to that moment.
  const bodies: object[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(name))
      bodies.push(request.postDataJSON().params);
  });
  return bodies;
}

test('a monthly rent ends early, is paid and rated', async ({ page }) => {
  // Both watchers start before the rent is opened, so no call can slip past them.
  const ends = watchCalls(page, 'completion/endSession');
  const reviews = watchCalls(page, 'completion/submitReview');
  await openRent(page, '+79004115023');
  await page.getByRole('button', { name: /разрешённой зоне/ }).click();
  await expect(page.getByText('18 360 ₽')).toBeVisible();
  await press(page, 'Завершить подписку');
  // Each step of the finish has a button with this same name. Waiting for the old step to vanish
  // keeps the next press from landing on it again.
  await expect(page.getByText('18 360 ₽')).toBeHidden();
  await expect(page.getByText('Vizezad 4 мес.')).toBeVisible();
  await press(page, 'Завершить подписку');
  await expect(page.getByText('Vizezad 4 мес.')).toBeHidden();
  await expect(page.getByText('Внимание')).toBeVisible();
  await press(page, 'Завершить подписку');

  await press(page, 'Завершить');
  await press(page, 'Да, завершить');
  await expect(page.getByText('18 360 ₽').first()).toBeVisible();
  // Agreeing to finish must not end the rent yet: the call is expected only after the payment.
  expect(ends).toHaveLength(0);
  await page.getByRole('button', { name: 'Оплатить' }).dblclick();
  await waitForFrame(page);
  await page.frameLocator('iframe').getByRole('button', { name: 'Оплатить' }).click();
  await press(page, 'Отлично');
  expect(ends).toHaveLength(1);

  await expect(heading(page, 'Подписка завершена')).toBeVisible();
  await press(page, 'Было здорово!');
  await press(page, 'Оценить сервис');
  const stars = page.getByRole('radiogroup');
  // all() takes the rows that exist at that moment and doesn't wait. The count before it makes
  // sure that the four are there.
  await expect(stars).toHaveCount(4);
  for (const row of await stars.all()) await row.getByRole('radio').last().click();
  await page.getByRole('button', { name: 'ОЦЕНИТЬ' }).dblclick();
  await expect(page.getByText('Спасибо!')).toBeVisible();
  // Exactly one review, although the button was pressed twice; the pattern /./ asks for a session
  // id that isn't empty.
  expect(reviews).toEqual([
    expect.objectContaining({ session_id: expect.stringMatching(/./), vehicle_id: expect.any(Number) }),
  ]);
});

test('a rent gets longer through the offer, once, and shows its new end', async ({ page }) => {
  const extensions = watchCalls(page, 'prolongation/prolongateSession');
  await openRent(page, '+79004115124', 'prolongation');
  const end = page.getByText(/^Подписка до/);
  // The old end is read before anything is pressed, as the last check needs it for comparison.
  const before = await end.innerText();
  await page.getByRole('button', { name: /Продлить подписку/ }).click();
  await press(page, 'Отлично, продлеваем!');

  // nth counts from 0, so this is the second choice, for which a period of 7 is expected in the
  // call.
  await page.getByRole('radio').nth(1).click();
  await press(page, 'Продлить');
  await waitForFrame(page);
  await page.getByRole('button', { name: 'ПРИНИМАЮ' }).dblclick();
  await expect(page.getByText('8 месяцев')).toBeVisible();
  await press(page, 'Хорошо');
  await expect(page.getByText('8 месяцев')).toBeHidden();
  await expect(end).not.toHaveText(before);
  expect(extensions).toEqual([expect.objectContaining({ period: 7 })]);
});

test('a refused payment leaves an ended rent with its bill', async ({ page }) => {
  const phone = '+79004115231';
  await signIn(page, phone);
  // The customer's data come 1.5 seconds late after the reload. The payment must still open with
  // the e-mail filled in, even when the button is pressed before they arrive.
  await control(page, phone, { fail: { call: 'master-user/customer', delay: 1500 } });
  await page.reload();
  await press(page, 'Оплатить');
  await waitForFrame(page);
  const gateway = page.frameLocator('iframe');
  await expect(gateway.getByRole('textbox')).toHaveValue('customer31@example.com');
  await gateway.getByText('Отказать в оплате').click();
  await press(page, 'Попробовать позже');
  await expect(page.getByText('Аренда завершена. Пожалуйста, оплатите счёт.')).toBeVisible();
});
