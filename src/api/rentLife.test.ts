/*
 * Takes five kinds of rent through a whole life: booking, takeover, driving, extension, end and
 * final bill. A table gives each row its own way to book and, except for the company, to extend.
 * Booking hands the test a car id, on which the later calls rest, and extending hands it the new
 * last day. Most answers pass through `good`, which throws on a failed one, and orders that cost
 * money go on from there through `pay`. The stages build on one another, so their order matters,
 * and they share one clock that only moves forward.
 */
import { SUBSCRIPTION_EXTEND_STATUSES } from '@/base/rents';
import { SESSION_TYPES, TARIFFS_IDS } from '@/base/tariffs';
import { getGatewayStep } from '@/shared/pages/getGatewayStep';

import type { Answer } from './answers';
import { getCarEvents, openDoor } from './carControl';
import { getModelColors, getModelEngines, getModels } from './catalog';
import { getModelList, getParksFreedom } from './dealerships';
import type { DealershipSearch } from './dealerships';
import { checkVehicle, getActiveDrivings, getDriving, getWaiting, startSession } from './driving';
import { isGoodAnswer } from './isGoodAnswer';
import {
  checkCreation,
  createCountryRent,
  createFreedomRent,
  createOrgSession,
  createVozoDeredRent,
  getCountryRentOptions,
  getFreedomOptions,
  getOrgOptions,
} from './orders';
import type { OrderCreateResult } from './orders';
import { getFreedomModelColors, getFreedomModelFuels, getFreedomModels } from './orgCatalog';
import { endSessionPayment, makePayUcs } from './payments';
import type { UCSResult } from './payments';
import { getProlongateInfo, prolongateSession, prolongateSessionCountry } from './prolongation';
import { endSession, endSessionDebt, getCompletionInfo, getLocation } from './rentEnd';
import { signIn } from './testing/signIn';

const SECOND = 1000;
const DAY = 86_400 * SECOND;
const CITY = 'moscow';

/**
 * Never reset between rows: a full run adds a day and two seconds, so the second row starts at
 * 2026-03-03T09:00:02Z. It stays on a whole second, which keeps the divisions by SECOND below free
 * of fractions.
 */
let now = Date.parse('2026-03-02T09:00:00Z');
// The mock reads `now` at each call, so a later change moves the time without a new spy. A bare
// `new Date()` does not go through `Date.now`, so dates have to be built from `now`.
beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => now));

const { FREEDOM, VOZODERED, VAVOVA, COUNTRY, LEGAL_ENTITY } = TARIFFS_IDS;
const { LIGHT, HALF_YEAR, VAVOVA_1_3_MONTH, FULL } = SESSION_TYPES;
const person = '+79000000001';
const company = '+79000000040';

// `bookMonths` runs while this table is built, before anyone is signed in and before `findFree`
// has its value. That works because it only returns a function, and the catalog is asked when the
// test calls that.
test.each([
  { name: 'Vizezad', tariff: FREEDOM, book: bookMonths(FREEDOM, LIGHT), extend: extendMonths },
  { name: 'Vozodered', tariff: VOZODERED, book: bookMonths(VOZODERED, HALF_YEAR), extend: extendMonths },
  { name: 'Vavova', tariff: VAVOVA, book: bookMonths(VAVOVA, VAVOVA_1_3_MONTH), extend: extendMonths },
  { name: 'Country', tariff: COUNTRY, book: bookDays, extend: extendDays },
  { name: 'a company', phone: company, tariff: LEGAL_ENTITY, book: bookForCompany }, // nobody extends these
])('the life of a rent: $name', async ({ phone = person, tariff, book, extend }) => {
  const { control } = await signIn(phone);
  // With no active rent this gives undefined instead of throwing, so a missing rent shows up as a
  // failed comparison.
  const getStatus = async () => (await good(getActiveDrivings()))[0]?.status_session[0];

  // Ordered and paid for.
  const carId = await book();
  const waiting = await good(getWaiting(carId));
  expect(waiting.session).toMatchObject({ type_order: tariff, status_session: 'CREATED' });

  // Taken over, a day later: by then the access token has expired.
  now += DAY;
  const { session } = await good(checkVehicle(carId));
  expect(session?.device_data?.checking?.doors).toBe('OPEN');
  expect(await getStatus()).toBe('CHECKING');
  expect(await good(startSession(carId))).toHaveProperty('session');
  expect(await getStatus()).toBe('STARTED');

  // The car obeys, and tells so a little later.
  const simId = (await good(getDriving(carId))).vehicle!.sim_id!;
  // Asks anew each time, so two results can be compared as the states before and after a command.
  const getCarState = async () => (await getCarEvents(simId))![0].event!;
  const locked = await getCarState();
  await good(openDoor(simId));
  // The clock must move between the command and the next reading, because the car reports the open
  // door only later.
  now += 2 * SECOND;
  const unlocked = await getCarState();
  expect(locked.ssc_carClosed_factory_control_panel).toBe(1);
  expect(unlocked.ssc_carClosed_factory_control_panel).toBe(0);
  expect(unlocked.lastMessageTimestamp).not.toBe(locked.lastMessageTimestamp);

  // Extended by what is offered first.
  const newEnd = (await extend?.(carId)) ?? '';
  const driving = await good(getDriving(carId));
  // Compared as a part of the text, so the date may carry more than the day.
  expect(driving.all_dates?.date_end).toContain(newEnd);

  // Ended after 20 kilometres more than were paid for.
  const mileage = driving.device!.mileage! + driving.mileage!.payed + 20;
  await control({ rent: { telemetry: { mileage } } });
  expect((await getCarState()).mileage).toBe(mileage);
  expect((await good(getLocation(carId))).distance).toBeLessThanOrEqual(300);
  const completion = await good(getCompletionInfo(carId));
  const { session_id } = await good(endSession(carId));
  expect(await getActiveDrivings()).toEqual([]);
  // Not wrapped in `good`: here the refusal is the expected answer.
  expect(await getDriving(carId)).toEqual({ message: 'session_not_found' });

  // The bill is the one that was announced, and keeps the customer from the next rent until it is paid.
  const total_price = completion.untimely?.total ?? completion.total_price;
  expect(total_price).toBeGreaterThan(0);
  // Matching against a list of one also fails if a second bill turns up.
  expect(await endSessionDebt()).toMatchObject([{ session_id, total_price }]);
  expect(await checkCreation()).toEqual({ result: false });
  await pay(endSessionPayment(session_id!));
  expect(await endSessionDebt()).toEqual([]);
  expect(await checkCreation()).toEqual({ result: true });
});

/** What a screen goes on with. Where it would show a failure, the test ends. */
async function good<Given>(call: Promise<Given>) {
  const answer = await call;
  if (!isGoodAnswer(answer)) throw new Error(`No good answer: ${JSON.stringify(answer)}`);
  return answer;
}

/** Presses "pay" on the gateway's page. */
async function pay(call: Promise<Answer<UCSResult>>) {
  const order = await good(call);
  const { headers } = await fetch(order.formUrl, { method: 'POST' });
  // `Location` may be relative, so it is resolved against the address of the payment page.
  const address = new URL(headers.get('Location')!, order.formUrl);
  expect(getGatewayStep(address.href, order)).toBe('paid');
}

async function payFirst(call: Promise<Answer<OrderCreateResult>>) {
  const { success, order_id } = await good(call);
  // An answer can pass `good` and still carry no order, so `success` is checked before the payment
  // uses `order_id`.
  expect(success).toBe(true);
  await pay(makePayUcs(order_id!));
}

async function extendMonths(carId: number) {
  const { freedomItems } = await good(getProlongateInfo(carId));
  // The index doubles as the period to send, which is the new length less one. If the third item
  // is the first possible one, the index is 2 and the rent becomes three months long.
  const month = freedomItems.findIndex(({ status }) => status === SUBSCRIPTION_EXTEND_STATUSES.POSSIBLE);
  await good(prolongateSession(carId, month));
  return freedomItems[month].date_end;
}

async function extendDays(carId: number) {
  const [{ dts }] = (await good(getProlongateInfo(carId))).countryItems;
  // The payment is what extends a daily rent; the call alone only opens an order for it.
  await pay(prolongateSessionCountry(carId, dts));
  return dts;
}

// Each way to a rent goes through its catalog and gives the id of the booked car.

const findFree = <Item extends { availability: number }>(items: Item[]) =>
  items.find(({ availability }) => availability > 0)!;

async function findDealership(search: DealershipSearch) {
  const dealerships = await good(getParksFreedom(search));
  // Skips a dealership whose count is zero or absent. If none is left, reading `enum` throws and
  // the test ends here.
  return dealerships.find(({ details }) => details?.vehicles_count)!.enum;
}

function bookMonths(tariff: string, priceType: string) {
  return async () => {
    const model = findFree(await good(getModels(tariff, CITY)));
    const engine = findFree(await good(getModelEngines(model, tariff, CITY)));
    const { color } = findFree(await good(getModelColors(model, tariff, engine, CITY)));
    // A tuple in the order model, engine, colour, so that it can be spread into the positional
    // parameters of both calls below.
    const configuration = [model.model_id, engine.engine_id, color] as const;
    const [model_id, engine_id] = configuration;
    const park = await findDealership({ model: model_id, engine: engine_id, color, fleet: tariff });

    const { vehicle, options } = await good(getFreedomOptions(priceType, ...configuration, park, tariff));
    const createRent = tariff === VOZODERED ? createVozoDeredRent : createFreedomRent;
    const start = (now + DAY) / SECOND;
    await payFirst(createRent(start, priceType, ...configuration, park, options, null, null, null));
    // The order names a configuration and no car, so the id comes from the option screen, which
    // tells the car that will be booked.
    return vehicle.last_id;
  };
}

async function bookDays() {
  // From one day ahead to five days ahead, in Unix seconds. One tuple feeds the catalog, the
  // options and the order, which keeps all three on the same dates.
  const period = [(now + DAY) / SECOND, (now + 5 * DAY) / SECOND] as const;
  const { models, dealerships } = await good(getModelList(...period, CITY));
  const model = models.find(({ count }) => count > 0)!.enum;
  // `model_count` is keyed by model, so this finds a dealer that has the chosen model, not just
  // any car.
  const dealer = dealerships.find(({ model_count }) => model_count?.[model])!.enum;

  const { vehicle, options } = await good(getCountryRentOptions(model, dealer, ...period));
  await payFirst(createCountryRent(vehicle.last_id, ...period, options, null, null, null));
  return vehicle.last_id;
}

async function bookForCompany() {
  const asCompany = ['FREEDOM', 'organization'] as const;
  const model = findFree(await good(getFreedomModels(...asCompany)));
  const engine = findFree(await good(getFreedomModelFuels(model, ...asCompany)));
  // Companies' calls take `hex` as the colour, where the personal catalog gives `color`.
  const { hex } = findFree(await good(getFreedomModelColors(model, engine, ...asCompany)));
  const configuration = { model: model.model, engine: engine.enum, color: hex };
  const transport_park = await findDealership({ ...configuration, fleet: FULL });

  const options = await good(getOrgOptions(FULL, model.model, engine.enum, hex, transport_park));
  // This call wants a UTC day as text, not seconds. After four full rows `now` is
  // 2026-03-06T09:00:08Z, which gives "2026-03-07".
  const date_start = new Date(now + DAY).toISOString().slice(0, 10);
  // No `payFirst` here, as a company's rent begins without a payment.
  await good(createOrgSession({ ...configuration, date_start, transport_park, options: options.options }));
  return options.vehicle.last_id;
}
