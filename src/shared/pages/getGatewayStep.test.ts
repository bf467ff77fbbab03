/*
 * Checks getGatewayStep against a table: each row lays its changes over one shared order and names
 * the step expected for an address.
 */
import { getGatewayStep } from './getGatewayStep';

const order = {
  formUrl: 'https://pay.example/form?id=7',
  url_succes: 'https://pay.example/done',
  url_error: 'https://pay.example/failed',
};

// In the last row `formUrl` and `url_succes` are equal, so the address begins with both, and only
// the order of the checks makes it "form".
test.each([
  ['the form', 'https://pay.example/form?id=7&lang=ru', {}, 'form'],
  ['a bank in between', 'https://bank.example/confirm', {}, undefined],
  ['a payment, with more behind it', 'https://pay.example/done/ok?id=7', {}, 'paid'],
  ['the same address in other letters', 'https://PAY.example/done', {}, undefined],
  ['a refusal', 'https://pay.example/failed', {}, 'refused'],
  ['a page of an order without return addresses', 'https://pay.example/failed', { url_error: '' }, undefined],
  [
    'the form, before the outcome that begins like it',
    `${order.formUrl}&done`,
    { url_succes: order.formUrl },
    'form',
  ],
])('tells %s', (_case, address, changes, step) => {
  expect(getGatewayStep(address, { ...order, ...changes })).toBe(step);
});
