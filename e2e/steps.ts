import { expect } from '@playwright/test';
import type { Page } from '@playwright/test';

// What most journeys begin with.

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
export const backKey = (page: Page) => page.keyboard.press('Escape');

/** A press inside of a frame does not wait by itself until the screen round it has slid in. */
export const waitForFrame = (page: Page) => page.locator('iframe').click({ trial: true });

/** In the sheet that opens over the home screen for who has no city. */
export const chooseCity = (page: Page, city = 'Москва') =>
  page.getByRole('radio', { name: city, exact: true }).click();

/** From the very first start to the home screen. */
export async function enterAsGuest(page: Page, city?: string) {
  await page.goto('/');
  await press(page, 'Войти');
  await chooseCity(page, city);
}

/** From the page that asks for the phone number to wherever the customer is led. */
export async function identify(page: Page, phone: string, answerToPinOffer = 'Отмена') {
  await page.getByRole('textbox').fill(phone);
  await page.getByRole('checkbox').click();
  await press(page, 'Продолжить');
  await page.getByRole('textbox', { name: /4 цифры/ }).pressSequentially('1234');
  await press(page, answerToPinOffer);
}

/** Changes what the stand-in knows of a customer, or how it answers them: `backend/README.md` has the switches. */
export const control = (page: Page, phone: string, switches: object) =>
  page.request.post('/control', { data: { phone, ...switches } });

/** Begins as a customer of whom the service knows only what the stand-in's table says. */
export async function signIn(page: Page, phone: string, answerToPinOffer?: string) {
  await control(page, phone, { reset: true });
  await enterAsGuest(page);
  await press(page, 'Войти');
  await identify(page, phone, answerToPinOffer);
}

/** Offers are drawn from what was known before: waits until the next start will find this one. */
export const waitForOffer = (page: Page, offer: string) =>
  expect.poll(() => page.evaluate(() => localStorage.getItem('persistedData'))).toContain(offer);

/** From the contract to the booked rent. */
export async function agreeAndPay(page: Page) {
  await press(page, 'ПРИНИМАЮ');
  await press(page, 'Далее');
  const gateway = page.locator('iframe').last(); // the contract lies below it
  await gateway.click({ trial: true });
  await gateway.contentFrame().getByRole('button', { name: 'Оплатить' }).click();
  await press(page, 'Всё понятно');
  await page.getByText('Оплата прошла успешно').waitFor({ state: 'hidden' }); // it names the car too
}
