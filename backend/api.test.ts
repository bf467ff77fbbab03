/*
 * Drives the API through `api.request`, without a port, against a fresh world and a clock that
 * stands still until a test moves it. A test signs in with a number whose last two digits choose
 * the customer, and then asks through `call`, `control` or plain `send`. Access, failures made to
 * order, the photo check, the gateway's orders and a daily rent are covered. The tests share `now`
 * and `api`, so they have to run one after another.
 */
import { createApi } from './api.ts';
import { DAY, HOUR, SECOND } from './world/dates.ts';
import { createWorld } from './world/World.ts';

/**
 * A fixed moment, so that no result depends on the day of the run.
 */
const start = Date.parse('2026-03-02T09:00:00Z');
let now = start;
/**
 * The world gets a function and not a number, so `now += HOUR` also ages the tokens and checks
 * that it already holds.
 */
let api = createApi(createWorld(() => now));

// The clock has to go back too, because some tests move it by weeks. The new world knows nothing
// of earlier tokens, payments and ordered failures.
beforeEach(() => {
  now = start;
  api = createApi(createWorld(() => now));
});

/**
 * Returns the raw text next to the parsed body, since some answers are no JSON on purpose:
 * "<html>" leaves `body` undefined instead of ending the test with a parse error.
 */
async function send(method: string, path: string, body?: object, token?: string) {
  const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) };
  // Without a body this stays undefined, which a GET needs: a `Request` with that method and a
  // body throws.
  const answer = await api.request(path, { method, headers, body: body && JSON.stringify(body) });
  const text = await answer.text();
  return {
    status: answer.status,
    text,
    body: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : undefined,
  };
}

/**
 * `row` is the two digits that complete the number to eleven; the account behind them decides what
 * the test meets.
 */
async function signIn(row: string) {
  const phone = `+790000000${row}`;
  const { body } = await send('POST', '/auth/otp', { phone, code: '1234' });
  const token: string = body.accessToken;
  return {
    phone,
    token,
    refreshToken: body.refreshToken,
    /** What `fetchApi` hands to a screen. */
    async call(method: string, params: object = {}) {
      const path = `/api/pmobile/${method}`;
      // Takes the wrapping off. An answer with `error` gives undefined here, so the tests of
      // refusals use `send`.
      return (await send('POST', path, { params: { method, ...params } }, token)).body.result;
    },
    // Goes without the token; the phone in the body names the customer.
    control: (command: object) => send('POST', '/control', { phone, ...command }),
  };
}

const tokenNotFound = { error: { code: 401, message: 'Access denied! Token not found!' } };

// The four cases are an open name, a closed wrapped one, a closed plain one whose 401 is the HTTP
// status itself, and a name that has no route.
describe('who may ask', () => {
  test.each([
    ['a guest for the catalog', 'POST', '/api/pmobile/vehicle/models', 200, { result: expect.any(Array) }],
    ['a guest for a profile', 'POST', '/api/pmobile/client/profile', 200, tokenNotFound],
    [
      'a guest for the customer record',
      'GET',
      '/master-user/customer',
      401,
      { error: expect.any(String), message: expect.any(String) },
    ],
    [
      'anybody for an unknown call',
      'POST',
      '/api/pmobile/client/nonsense',
      501,
      { error: { code: 501, message: expect.stringContaining('client/nonsense') } },
    ],
  ])('%s', async (_case, method, path, status, body) => {
    const params = method === 'POST' ? { params: { product: 'FREEDOM' } } : undefined;
    expect(await send(method, path, params)).toMatchObject({ status, body });
  });

  test('an access token ends, a refresh token works once, a wrong code gives neither', async () => {
    const { token, refreshToken } = await signIn('01');
    // Longer than this access token lives. The refresh token is stored without an end, so it still
    // works below.
    now += 2 * HOUR;
    expect((await send('POST', '/api/pmobile/client/profile', {}, token)).body).toEqual(tokenNotFound);

    expect((await send('POST', '/auth/refresh', { refreshToken })).body.accessToken).toEqual(
      expect.any(String),
    );
    // The first use has deleted the token, so the same request is now refused.
    expect((await send('POST', '/auth/refresh', { refreshToken })).status).toBe(401);
    expect((await send('POST', '/auth/otp', { phone: '+79000000001', code: '4321' })).status).toBe(400);
  });

  test('a blocked customer signs in and is refused everything', async () => {
    // Signing in succeeds because an account's refusal stops wrapped calls and not plain
    // addresses. The first wrapped call then meets it.
    const { token } = await signIn('09');
    const { body } = await send('POST', '/api/pmobile/client/deviceToken', {}, token);
    expect(body).toEqual({ error: { code: 401, message: 'user_blocked' } });
  });
});

describe('a call can be told to fail', () => {
  test.each([
    [
      'with an error',
      { error: { code: 409, message: 'No' } },
      { status: 200, body: { error: { code: 409, message: 'No' } } },
    ],
    ['with a refusal', { answer: { code: 402 } }, { status: 200, body: { result: { code: 402 } } }],
    ['with nothing', { answer: null }, { status: 200, body: { result: null } }],
    ['in one field', { change: { status: 13 } }, { body: { result: { status: 13, type: 'person' } } }],
    ['with a status', { status: 500, body: '{}' }, { status: 500, text: '{}' }],
    ['with what is no JSON', { body: '<html>' }, { status: 200, text: '<html>' }],
    ['by breaking off', { drop: true }, { text: '' }],
  ])('%s, and works again afterwards', async (_case, failure, expected) => {
    const { token, control } = await signIn('01');
    // `times: 1` is used up by the first call, so the second one shows the customer's real status,
    // 4.
    await control({ fail: { call: 'client/profile', times: 1, ...failure } });
    const ask = () => send('POST', '/api/pmobile/client/profile', {}, token);
    expect(await ask()).toMatchObject(expected);
    expect((await ask()).body.result.status).toBe(4);
  });
});

test('new photos are checked for ten seconds', async () => {
  const { token, call } = await signIn('04');
  const form = new FormData();
  for (const part of ['idFMain', 'idRegistration', 'dLicenseFront', 'dLicenseBack', 'selfie'])
    form.append(part, new Blob(['jpeg'], { type: 'image/jpeg' }), `${part}.jpg`);
  // Names no Content-Type: the request writes it itself, with the boundary that separates the
  // parts. `send` would claim JSON, so it can't be used here.
  const headers = { Authorization: `Bearer ${token}` };
  const answer = await api.request('/customer/client/image', { method: 'POST', headers, body: form });
  expect(answer.status).toBe(201);

  expect(await call('client/profile')).toMatchObject({ status: 2, passport: { photo: { length: 3 } } });
  expect(await call('client/getRescoringStatus')).toMatchObject({ scoringStatus: 'scoringInProgress' });
  // Ten seconds to the millisecond have to be enough; the profile leaves status 2 for 4 at the
  // same moment.
  now += 10 * SECOND;
  expect(await call('client/getRescoringStatus')).toMatchObject({ scoringStatus: 'scoringPassed' });
  expect(await call('client/profile')).toMatchObject({ status: 4 });
});

// Each case has a way to use the order, the status that its address gives afterwards, and the
// months it has paid. The refusal is found in the gateway's page as the first quoted text with
// "refused" in it.
test.each([
  ['takes the money for its month once', (url: string) => send('POST', url), 303, 1],
  [
    'is gone once it was refused',
    async (url: string) => send('GET', (await send('GET', url)).text.match(/[^"]+refused[^"]+/)![0]),
    404,
    0,
  ],
  ['is gone after twenty minutes', async () => (now += 1200 * SECOND), 404, 0],
] as const)('an order of the gateway %s', async (_case, use, status, months) => {
  now = Date.parse('2026-01-26T09:00:00Z');
  await signIn('20'); // whose rent begins on the 31st, with a short month
  // 26 January and 60 days make 27 March. The second sign-in gets a token that counts from there.
  now += 60 * DAY; // two more are due
  const { call } = await signIn('20');
  const [{ vehicle_id }] = await call('driving/getActiveDrivings');
  const countPaid = async () => {
    const schedule: { status: string }[] = await call('paymentSchedule/getForMobile', { vehicle_id });
    return schedule.filter((month) => month.status === 'PAYED').length;
  };
  const getDebt = async () => (await call('payment/checkCurrentDebt', { vehicle_id })).regular.debt_id;
  const [paid, debt_id] = [await countPaid(), await getDebt()];
  const { formUrl } = await call('payment/regularPayment', { debt_id });

  await use(formUrl);
  // A paid order still redirects when it is posted again. The count below then proves that the
  // repeat paid for nothing more.
  for (const method of ['GET', 'POST']) expect((await send(method, formUrl)).status).toBe(status);
  expect(await countPaid()).toBe(paid + months);
  // One month paid moves the customer on to another debt, so the ids must differ; with none paid
  // it must be the same debt.
  expect((await getDebt()) === debt_id).toBe(!months);
});

test('a daily rent keeps to its offer, also when it gets longer', async () => {
  const { call } = await signIn('17'); // with kilometres from a promotion
  // The clock runs in milliseconds and these calls take seconds.
  const inDays = (days: number) => (now + days * DAY) / SECOND;
  // Day 1 to day 6 makes five days, the 5 by which the mileage is divided at the end.
  const period = { start_date: inDays(1), end_date: inDays(6), city: 'moscow' };
  const { models, dealerships } = await call('country/getModels', period);
  const { enum: model, result_price, result_mileage } = models[0];
  // Takes the first dealer that has the model; a count of 0 or a missing one is passed over.
  const { enum: dealer } = dealerships.find(
    ({ model_count }: { model_count: Record<string, number> }) => model_count[model],
  );
  const { vehicle } = await call('country/getOptionScreen', { ...period, model, dealer });
  const vehicle_id = vehicle.last_id;
  const { order_id } = await call('order/createCountry', { ...period, vehicle_id, options: ['CAR_TINTED'] });
  await send('POST', (await call('payment/payUcs', { order_id })).formUrl);

  const getFigures = async () => [
    (await call('driving/getDriving', { vehicle_id })).mileage.payed,
    (await call('paymentSchedule/getForMobile', { vehicle_id })).map(({ price }: { price: number }) => price),
  ];
  // One payment, made of the offer's price and 4500 for the tinting.
  expect(await getFigures()).toEqual([result_mileage, [result_price + 4500]]);

  const { countryItems, countryPrices } = await call('prolongation/prolongateInfo', { vehicle_id });
  // The second item ends two days later. So the mileage must grow from five days to seven, 1000 to
  // 1400 for example, and the single payment by two daily prices.
  const date_end = countryItems[1].dts;
  await send('POST', (await call('prolongation/prolongateSession', { vehicle_id, date_end })).formUrl);
  expect(await getFigures()).toEqual([
    (result_mileage / 5) * 7,
    [result_price + 4500 + 2 * countryPrices[2].price],
  ]);
});
