/*
 * Tests that money is taken once for each order, whatever the customer, the bank or the connection
 * does. The tests have two ways in: the page, where the customer presses, and the function
 * returned by enter, which asks the service directly. orderCar prepares the order through the
 * second and opens it in the first. Afterwards countRents tells how many rents really exist, which
 * the screen alone can't prove.
 */
import { expect, test } from '@playwright/test';
import type { Page } from '@playwright/test';

import { backKey, press, signIn, waitForFrame } from './steps';

/** Signs in, and gives a way to call the service in the customer's name, beside the application. */
async function enter(page: Page, phone: string) {
  await signIn(page, phone);
  const { request } = page;
  // A second sign-in with the same phone gives the test a token of its own, so it needn't dig one
  // out of the page.
  const { accessToken } = await (await request.post('/auth/otp', { data: { phone, code: '1234' } })).json();
  return async (method: string, params: object = {}) => {
    const answer = await request.post(`/api/pmobile/${method}`, {
      data: { params: { method, ...params } },
      headers: { Authorization: `Bearer ${accessToken}` },
    });
    // Only the result is handed on, so an answer without one shows up as undefined in the caller.
    return (await answer.json()).result;
  };
}
type Ask = Awaited<ReturnType<typeof enter>>;

/** Orders a daily rent, as the screens before the payment do, and opens the payment. */
async function orderCar(page: Page, ask: Ask) {
  // Seconds since 1970, not milliseconds: inDays(5) adds 432,000 and inDays(8) adds 691,200, which
  // makes a rent of three days.
  const inDays = (count: number) => Math.floor(Date.now() / 1000) + count * 86_400;
  const days = { start_date: inDays(5), end_date: inDays(8) };
  const { models, dealerships } = await ask('country/getModels', days);
  // The count comes as a string, and '0' would be truthy without Number. If no model is in stock,
  // find gives undefined and the test stops here.
  const model = models.find(({ count }: { count: string }) => Number(count)).enum;
  // Object(null) is an empty object, so a dealership without counts is passed over instead of
  // throwing.
  const dealer = dealerships.find((place: { model_count: object }) => Object(place.model_count)[model]).enum;
  const { vehicle } = await ask('country/getOptionScreen', { ...days, model, dealer });
  const order = await ask('order/createCountry', { ...days, vehicle_id: vehicle.last_id, options: [] });
  const params = { typeOrder: 'country', orderId: order.order_id, vehicleID: vehicle.last_id };
  // Handed back to the caller, so that a test can open the payment of the very same order again
  // without placing a second one.
  const open = async () => {
    await page.evaluate((given) => phone.show('Payment', given), params);
    await press(page, 'Далее');
  };
  await open();
  return open;
}

const gatewayOf = (page: Page) => page.frameLocator('iframe');
const countRents = async (ask: Ask) => (await ask('driving/getActiveDrivings')).length;

test('a booking beside a running rent is paid once, however often one presses', async ({ page }) => {
  const ask = await enter(page, '+79007117124');
  await orderCar(page, ask);
  await expect(gatewayOf(page).getByLabel('E-mail для чека')).toHaveValue(/@/);
  await gatewayOf(page).getByRole('link', { name: 'Приложение банка' }).click();
  expect(await page.evaluate(() => phone.opened.at(-1))).toMatch(/^bank:/);
  await gatewayOf(page).getByRole('button', { name: 'Оплатить' }).dblclick();
  // Back is pressed while the payment may still be under way; the customer must get to see its
  // outcome all the same.
  await backKey(page);
  await expect(page.getByText('Оплата прошла успешно')).toBeVisible();
  // The rent that was running already and the new one. A third would mean that the double click
  // had booked twice.
  expect(await countRents(ask)).toBe(2);

  await backKey(page);
  await page.getByRole('button', { name: 'Всё понятно' }).dblclick();
  await expect(page.getByText('Оплата', { exact: true })).toBeHidden();
});

test('a refused card can be tried again, also after a restart', async ({ page }) => {
  const ask = await enter(page, '+79007117201');
  const open = await orderCar(page, ask);
  await gatewayOf(page).getByRole('link', { name: 'Отказать в оплате' }).click();
  await expect(page.getByText('Оплата не прошла')).toBeVisible();
  await press(page, 'Попробовать позже');
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();

  await open();
  await expect(gatewayOf(page).getByRole('button', { name: 'Оплатить' })).toBeVisible();
  await page.reload();
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
  // Neither the refusal nor the payment abandoned by the reload may have started a rent.
  expect(await countRents(ask)).toBe(0);
  await open();
  await gatewayOf(page).getByRole('button', { name: 'Оплатить' }).click();
  await expect(page.getByText('Оплата прошла успешно')).toBeVisible();
});

test('a slow bank takes the money once, though the customer has begun anew meanwhile', async ({ page }) => {
  const ask = await enter(page, '+79007117501');
  const open = await orderCar(page, ask);
  const button = gatewayOf(page).getByRole('button', { name: 'Оплатить' });
  const payments: string[] = [];
  await page.route('**/gateway/*', (route) => {
    // The first POST is noted and left hanging: push returns 1, which is not above 1. The second
    // returns 2 and passes. Other methods go through without being noted, because the check stops
    // before push.
    if (route.request().method() !== 'POST' || payments.push(route.request().url()) > 1)
      return route.continue();
  });
  await button.click();
  await expect.poll(() => payments).toHaveLength(1);

  await page.reload();
  await expect(page.getByText('Москва', { exact: true })).toBeVisible();
  await open();
  await expect(button).toBeVisible();
  // Now the slow bank finishes the first payment. Requests made through page.request don't pass
  // the page's routes, so this one is not added to the list.
  await page.request.post(payments[0]);
  await button.click();
  await expect(page.getByText('Оплата прошла успешно')).toBeVisible();
  // Equal addresses show that the new attempt took up the old payment instead of creating another.
  expect(payments[1]).toBe(payments[0]);
  expect(await countRents(ask)).toBe(1);
});

test('a payment whose answer was lost is found', async ({ page }) => {
  const ask = await enter(page, '+79007117301');
  await orderCar(page, ask);
  const button = gatewayOf(page).getByRole('button', { name: 'Оплатить' });
  await expect(button).toBeVisible();
  await page.route('**/gateway/*', async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    await route.fetch({ maxRedirects: 0 }); // the gateway has taken the money
    // The page sees a broken connection although the money is gone, so it has to ask the service
    // how the payment ended.
    await route.abort('connectionreset');
  });
  await button.click();
  await expect(page.getByText('Оплата прошла успешно')).toBeVisible();
});

test('the bill of an ended rent is paid with another card', async ({ page }) => {
  const ask = await enter(page, '+79007117431');
  await page.reload();
  await press(page, 'Оплатить');
  // The frame is awaited after each opening, as the refusal and the retry load the gateway twice.
  await waitForFrame(page);
  await gatewayOf(page).getByRole('link', { name: 'Отказать в оплате' }).click();
  await press(page, 'Повторить оплату');
  await press(page, 'Оплатить');
  await waitForFrame(page);
  await gatewayOf(page).getByRole('button', { name: 'Оплатить' }).click();
  await expect(page.getByText('Оплата произведена')).toBeVisible();
  await backKey(page);
  await expect(page.getByText('Оплата', { exact: true })).toBeHidden();
  // Asked from the service itself: the debt has to be gone there, not just from the screen.
  expect(await ask('completion/getEndSessionDebt')).toEqual([]);
});
