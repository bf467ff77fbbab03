import { createApi } from './api.ts';
import { DAY, HOUR, SECOND } from './world/dates.ts';
import { createWorld } from './world/World.ts';

const start = Date.parse('2026-03-02T09:00:00Z');
let now = start;
let api = createApi(createWorld(() => now));

beforeEach(() => {
  now = start;
  api = createApi(createWorld(() => now));
});

async function send(method: string, path: string, body?: object, token?: string) {
  const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) };
  const answer = await api.request(path, { method, headers, body: body && JSON.stringify(body) });
  const text = await answer.text();
  return {
    status: answer.status,
    text,
    body: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : undefined,
  };
}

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
      return (await send('POST', path, { params: { method, ...params } }, token)).body.result;
    },
    control: (command: object) => send('POST', '/control', { phone, ...command }),
  };
}

const tokenNotFound = { error: { code: 401, message: 'Access denied! Token not found!' } };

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
    now += 2 * HOUR;
    expect((await send('POST', '/api/pmobile/client/profile', {}, token)).body).toEqual(tokenNotFound);

    expect((await send('POST', '/auth/refresh', { refreshToken })).body.accessToken).toEqual(
      expect.any(String),
    );
    expect((await send('POST', '/auth/refresh', { refreshToken })).status).toBe(401);
    expect((await send('POST', '/auth/otp', { phone: '+79000000001', code: '4321' })).status).toBe(400);
  });

  test('a blocked customer signs in and is refused everything', async () => {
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
  const headers = { Authorization: `Bearer ${token}` };
  const answer = await api.request('/customer/client/image', { method: 'POST', headers, body: form });
  expect(answer.status).toBe(201);

  expect(await call('client/profile')).toMatchObject({ status: 2, passport: { photo: { length: 3 } } });
  now += 10 * SECOND;
  expect(await call('client/profile')).toMatchObject({ status: 4 });
});

describe('the life of a rent', () => {
  const city = 'moscow';

  /** Goes the way of the catalog: each step's answer is the next one's question. */
  async function orderMonths({ call }: Awaited<ReturnType<typeof signIn>>, tariff: string, type: string) {
    const isFree = ({ availability }: { availability: number }) => availability > 0;
    const product = tariff.toUpperCase();
    const { model_id: model } = (await call('vehicle/models', { product, city })).find(isFree);
    const trims = await call('vehicle/modelEngines', { product, city, model });
    const { engine_id: engine } = trims.find(isFree);
    const { color } = (await call('vehicle/modelEngColors', { product, city, model, engine })).find(isFree);
    const configuration = { model, engine, color };
    const dealerships = await call('freedom/getDealership', { ...configuration, fleet: tariff });
    const transport_park = dealerships.find(
      (site: { details: { vehicles_count: number } }) => site.details.vehicles_count,
    ).enum;
    const { vehicle } = await call('freedom/getOptionScreen', {
      ...configuration,
      type,
      transport_park,
      product,
    });
    const { order_id } = await call(tariff === 'vozodered' ? 'order/createVozodered' : 'order/create', {
      ...configuration,
      type,
      transport_park,
      options: [],
      start_data: (now + DAY) / SECOND,
    });
    return { vehicle_id: vehicle.last_id, order_id };
  }

  async function orderDays({ call }: Awaited<ReturnType<typeof signIn>>) {
    const period = { start_date: (now + DAY) / SECOND, end_date: (now + 4 * DAY) / SECOND };
    const { models, dealerships } = await call('country/getModels', { ...period, city });
    const model = models[0].enum;
    const dealer = dealerships.find(
      (site: { model_count: Record<string, number> }) => site.model_count[model],
    ).enum;
    const { vehicle } = await call('country/getOptionScreen', { ...period, model, dealer });
    const vehicle_id = vehicle.last_id;
    const { order_id } = await call('order/createCountry', { ...period, vehicle_id, options: [] });
    return { vehicle_id, order_id };
  }

  const pay = async ({ formUrl }: { formUrl: string }) =>
    (await api.request(formUrl, { method: 'POST' })).headers.get('Location');

  test.each([
    ['freedom', 'LIGHT', { period: 6 }, '2026-10-03'],
    ['freedom_vavova', '1_3_MONTH_VAVOVA', { period: 1 }, '2026-05-03'],
    ['vozodered', 'HALF_YEAR', { period: 6 }, '2026-10-03'],
    ['country', '', { date_end: '2026-03-09' }, '2026-03-09'],
  ])('%s: ordered, paid, taken, extended, ended and settled', async (tariff, type, extension, longerEnd) => {
    const customer = await signIn('01');
    const { call } = customer;
    const { vehicle_id, order_id } = await (type ? orderMonths(customer, tariff, type) : orderDays(customer));
    expect(await call('driving/getActiveDrivings')).toEqual([]);

    const order = await call('payment/payUcs', { order_id });
    expect(await pay(order)).toContain(new URL(order.url_succes).pathname);
    expect(await call('driving/getWaiting', { vehicle_id })).toMatchObject({
      session: { type_order: tariff, status_session: 'CREATED' },
    });

    await call('driving/checkVehicle', { vehicle_id });
    await call('driving/startSession', { vehicle_id });
    const longer = await call('prolongation/prolongateSession', { vehicle_id, ...extension });
    if (longer.formUrl) await pay(longer);
    const rent = await call('driving/getDriving', { vehicle_id });
    expect(rent).toMatchObject({
      status_session: 'STARTED',
      all_dates: { date_end: expect.stringContaining(longerEnd) },
    });

    // 20 kilometres above everything paid for make sure that there is a bill.
    await customer.control({
      rent: { telemetry: { mileage: rent.device.mileage + rent.mileage.payed + 20 } },
    });
    expect(await call('completion/endSession', { vehicle_id })).toEqual({ session_id: rent._id });
    expect(await call('driving/getDriving', { vehicle_id })).toEqual({ message: 'session_not_found' });
    expect(await call('reservationSession/checkCreation')).toEqual({ result: false });

    const [{ session_id }] = await call('completion/getEndSessionDebt');
    await pay(await call('payment/endSessionPayment', { session_id }));
    expect(await call('completion/getEndSessionDebt')).toEqual([]);
    expect(await call('reservationSession/checkCreation')).toEqual({ result: true });
  });

  test('the car carries out a command two seconds later', async () => {
    const { call, token } = await signIn('24');
    const [{ sim_id }] = await call('driving/getActiveDrivings');
    const lastEvent = async () =>
      (await send('POST', '/api/pmobile/mta/car/lastEvents', { sim_id: [sim_id] }, token)).body[0].event;

    const before = await lastEvent();
    await send('GET', `/api/pmobile/mta/manage/door/open/${sim_id}`, undefined, token);
    expect(await lastEvent()).toEqual(before);
    now += 2 * SECOND;
    const after = await lastEvent();
    expect(after.ssc_carClosed_factory_control_panel).toBe(0);
    expect(after.lastMessageTimestamp).toBeGreaterThan(before.lastMessageTimestamp);
  });
});
