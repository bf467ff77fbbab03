/*
 * Checks the API wrappers by what they send and by what they make of an answer. One mock stands in
 * for `fetch` throughout: a test sets the answer first, then calls a wrapper, and looks at its
 * result or at the request that the mock recorded last. The first half feeds in odd bodies and
 * values, the second half mostly looks at outgoing parameters and addresses.
 */
import { startRequests } from '@packages/request/testing/startRequests';

import * as accountDeletion from './accountDeletion';
import * as carControl from './carControl';
import * as catalog from './catalog';
import * as client from './client';
import * as dealerships from './dealerships';
import * as documents from './documents';
import * as drivers from './drivers';
import * as driving from './driving';
import * as fines from './fines';
import * as newYearGame from './newYearGame';
import * as orders from './orders';
import * as organizations from './organizations';
import * as orgCatalog from './orgCatalog';
import * as promotions from './promotions';
import * as rentEnd from './rentEnd';
import * as tireFitting from './tireFitting';

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
/**
 * Builds a new `Response` for each call, because a body can be read only once and one test runs
 * many wrappers on the same answer.
 */
const answerText = (body: string) => fetchMock.mockImplementation(async () => new Response(body));
/**
 * Sees the last call only and needs a JSON body: a request without one would make `JSON.parse`
 * throw. `params` includes the method name, as `toFetchAPIData` puts it there.
 */
const getSent = () => {
  const [url, { body }] = fetchMock.mock.lastCall!;
  return { path: new URL(url).pathname, params: JSON.parse(String(body)).params };
};

beforeAll(() => {
  globalThis.fetch = fetchMock as typeof fetch;
  startRequests({ accessToken: 'T' });
});

/**
 * Functions, so that nothing is sent while the table is built, before `beforeAll` has replaced
 * `fetch`. The keys are the names that a failure reports.
 */
const calls: Record<string, () => Promise<unknown>> = {
  getModelTariffs: () => catalog.getModelTariffs(null, 'freedom', null, null),
  getModelList: () => dealerships.getModelList(1, 2),
  getUserProfile: () => client.getUserProfile(),
  getDrivers: () => drivers.getDrivers(17),
  getActiveDrivings: () => driving.getActiveDrivings(),
  getDriving: () => driving.getDriving(17),
  getDebts: () => fines.getDebts(),
  getBonusMileage: () => promotions.getBonusMileage('T', 'FREEDOM'),
  getNewYearMapStatisticRequest: () => newYearGame.getNewYearMapStatisticRequest(3),
  getNewYearGamePromoParams: () => newYearGame.getNewYearGamePromoParams(),
  endSessionDebt: () => rentEnd.endSessionDebt(),
  getCarEvents: () => carControl.getCarEvents('sim'),
  openDoor: () => carControl.openDoor('sim'),
  getTirefitAppointments: () => tireFitting.getTirefitAppointments('rent'),
  getTirefitSlots: () => tireFitting.getTirefitSlots('rent', '2026-03-10'),
  postTirefitCancel: () => tireFitting.postTirefitCancel(7),
  getUserProjects: () => accountDeletion.getUserProjects(),
  getUsersDocsExpirationOrDuplicates: () => documents.getUsersDocsExpirationOrDuplicates(),
};

// The first two bodies are not JSON at all; the others parse but have the wrong shape, with and
// without the `result` wrapper. All arrive with status 200, so the status gives no warning.
test.each([
  ['nothing', ''],
  ['a web page', '<html></html>'],
  ['null', 'null'],
  ['a number', '7'],
  ['an empty record', '{}'],
  ['a text for a record', '{"result":"x"}'],
  ['a record for a list', '{"result":{"models":{},"dealerships":{}}}'],
  ['a list of anything', '{"result":[null,1,"x",{},[]]}'],
  ['a bare list of anything', '[null,1,"x",{},[]]'],
])('no wrapper throws when the server sends %s', async (_case, body) => {
  answerText(body);
  const throwing: string[] = [];
  // Rejections are collected instead of ending the loop, so one run names every wrapper that fails
  // on this body.
  for (const [name, call] of Object.entries(calls)) await call().catch(() => throwing.push(name));
  expect(throwing).toEqual([]);
});

test('numbers that arrive as texts become numbers, at any depth', async () => {
  // Conversion goes by field, not by look: `last_id` "17" becomes a number, `sim_id` 89701 becomes
  // a text, and `model` "3" stays one.
  answerText('{"result":{"mileage":{"real":"12.5"},"vehicle":{"last_id":"17","sim_id":89701,"model":"3"}}}');
  expect(await driving.getDriving(17)).toEqual({
    mileage: { real: 12.5 },
    vehicle: { last_id: 17, sim_id: '89701', model: '3' },
  });

  // Here the number sits under a model's name, and the absent `models` must come back as an empty
  // list.
  answerText('{"result":{"dealerships":[{"model_count":{"VANTO":"2"}}]}}');
  expect(await dealerships.getModelList(1, 2)).toEqual({
    models: [],
    dealerships: [{ model_count: { VANTO: 2 } }],
  });
});

test('a field that the service has nothing for is missing, an empty answer stays one', async () => {
  answerText('{"result":{"vehicle":null,"place":{"loc":null}}}');
  // `toStrictEqual` tells a key holding `undefined` from an absent key, which `toEqual` does not.
  expect(await driving.getDriving(17)).toStrictEqual({ vehicle: undefined, place: { loc: undefined } });
  answerText('{"result":null}');
  expect(await driving.getDriving(17)).toBeNull();
});

test.each([
  [
    'an extra that costs nothing',
    '{"options":[{"cost":null}]}',
    () => orders.getFreedomOptions('LIGHT', '', '', '', '', 'freedom'),
  ],
  ['no limit', '[{"priceMileage":null}]', () => catalog.getModelTariffs(null, 'freedom', null, null)],
  [
    'no limit for a company',
    '[{"limit":null}]',
    () => orgCatalog.getFreedomModelTariffs(null, null, null, '', ''),
  ],
  ['a start at any time', '{"freedomBorders":{"min":null}}', () => driving.getCalendarRestrictions()],
  ['no points yet', '{"totalPoint":null}', () => newYearGame.getNewYearGameStatusRequest()],
])('nothing counts as 0: %s', async (_what, result, call) => {
  answerText(`{"result":${result}}`);
  // Each row holds one null, so `{"cost":null}` must come back as `{"cost":0}` and the rest
  // unchanged. A field turned into `undefined` would vanish from the text and fail as well.
  expect(JSON.stringify(await call())).toBe(result.replace('null', '0'));
});

test('what was not given is left out, what is known to be nothing is sent', async () => {
  answerText('{"result":[]}');
  await catalog.getModels('freedom');
  // The parameters have been through JSON, so an exact match shows that no filter was sent as
  // null.
  expect(getSent().params).toEqual({ method: 'vehicle/models', product: 'FREEDOM' });

  await orders.createCountryRent(17, 1, 2, [{ name: 'BABY_SEAT' }], null, null, null);
  expect(getSent().params).toMatchObject({ options: ['BABY_SEAT'], lat: null, lon: null, address: null });

  await newYearGame.joinNewYearPromo(17);
  expect(getSent().params).toEqual({ method: 'nest-carvesta/new-year-promo/join', vehicleId: 17 });
});

test('a company goes back as it came, with its empty fields', async () => {
  // The nulls in `kpp` and `address` must survive the round trip, unlike those in a driving, which
  // become `undefined`.
  const found = { value: 'Vega', data: { inn: '7705123452', kpp: null, address: { value: null } } };
  answerText(JSON.stringify({ result: [found] }));
  const [fromDD] = (await organizations.getOrganizationInfo('organization', 'Vega')) as never[];
  await organizations.addOrgInfo({ fromDD } as never);
  expect(getSent().params.fromDD).toEqual(found);
});

// An address parser resolves ".." and "%2E%2E" alike, so the percent sign is encoded once more,
// giving "%252E%252E". In "../cancel-promo" encoding the slash is enough, since the segment is
// then more than two dots. Half an emoji would make `encodeURIComponent` throw, so it is replaced
// by U+FFFD first.
test.each([
  ['a slash', '../cancel-promo', '..%2Fcancel-promo'],
  ['a question', 'who?#1', 'who%3F%231'],
  ['two dots', '..', '%252E%252E'],
  ['half an emoji', 'a\uD83D', 'a%EF%BF%BD'],
  ['Russian letters', 'Аня', '%D0%90%D0%BD%D1%8F'],
])('a nickname with %s reaches no other call', async (_case, nickName, segment) => {
  answerText('{"result":{"status":"ok"}}');
  await newYearGame.checkNickName(nickName);
  // `getSent` parses the address, which resolves dot segments, so a nickname that climbed out
  // would shorten this path.
  expect(getSent().path).toBe(`/api/pmobile/nest-carvesta/new-year-promo/check-nickName/${segment}`);
});

// Letters rule a text out even when it has digits, so "abc 12" gives null and not 12. The empty
// text gives null too, where `Number('')` would give 0.
test.each([
  ['+7 (999) 123-45-67', 79991234567],
  ['abc 12', null],
  ['', null],
])('the phone "%s" is sent as %s', async (phone, number) => {
  answerText('{"result":{"success":true}}');
  await drivers.addSecondDriver(phone, 17);
  expect(getSent().params.number).toBe(number);
});

test('a page is asked for with a fresh token, and its final address is shown', async () => {
  // `url` is read-only on a `Response` made by hand, so it is defined over the object.
  const page = Object.defineProperty(new Response('<html>'), 'url', { value: 'https://a.example/page' });
  fetchMock.mockResolvedValue(page);
  expect(await documents.getAcceptanceActUrl(17)).toBe('https://a.example/page');
  expect(fetchMock.mock.lastCall![0]).toMatch(/document-view\?token=T&type=acceptanceAct&vehicle_id=17$/);

  // A lost connection must end in `undefined`, not in a rejection that the caller would have to
  // catch.
  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  expect(await documents.getAcceptanceActUrl(17)).toBeUndefined();
});
