import { readdirSync } from 'node:fs';

import { startRequests } from '@packages/request/testing/startRequests';

import { loseConnection } from './testing/loseConnection';

const fetchMock = jest.fn<Promise<Response>, [string]>();

/** Stands for whatever a call wants to be told. */
const anything = Object.assign([], { toUpperCase: () => 'X', replace: () => '7' });

/** The endpoint wrappers: what is exported here and sends something. */
async function findWrappers() {
  const found: [name: string, call: () => Promise<unknown>][] = [];
  fetchMock.mockImplementation(async () => Response.json({ result: {} }));
  for (const file of readdirSync(__dirname)) {
    if (!/^[a-z]\w+\.ts$/.test(file) || /^(fetch|send|manage|legacy|get)/.test(file)) continue;
    for (const [name, member] of Object.entries(require(`./${file}`))) {
      if (typeof member !== 'function') continue;
      const call = async () => member(...Array(12).fill(anything));
      fetchMock.mockClear();
      await call().catch(() => undefined);
      if (fetchMock.mock.calls.length) found.push([name, call]);
    }
  }
  return found;
}

// What is named "get…" or "check…" reads, and waits for the network. Everything else changes something, and fails at
// once. These are the exceptions:
const OTHER_READS = ['endSessionDebt', 'freedomModelColorsAbout', 'sendFcmToken', 'showHolidayPromo'];
const OTHER_CHANGES = ['checkVehicle', 'getCodeByPhone', 'getNewYearGamePromoPresent', 'getNewYearPrize'];
/** They only read, but their plain requests wait for nothing. */
const PAGES = [
  'getAcceptanceActUrl',
  'getCountryLeaseContractUrl',
  'getLeaseContractUrl',
  'getOrders',
  'getProlongationTermsUrl',
];

test('without a network only what reads waits for one', async () => {
  globalThis.fetch = fetchMock as typeof fetch;
  startRequests({ accessToken: 'T' });
  const wrappers = await findWrappers();
  expect(wrappers.length).toBeGreaterThan(100);

  jest.useFakeTimers();
  phone.network.offline();
  fetchMock.mockImplementation(loseConnection);
  const waiting = new Set<string>();
  for (const [name, call] of wrappers) {
    waiting.add(name);
    const end = () => waiting.delete(name);
    call().then(end, end);
  }
  await jest.advanceTimersByTimeAsync(900);

  const names = wrappers.map(([name]) => name);
  const isNamedAsRead = (name: string) => /^(get|check)/.test(name);
  expect([...waiting].filter((name) => !isNamedAsRead(name)).sort()).toEqual(OTHER_READS);
  expect(names.filter((name) => isNamedAsRead(name) && !waiting.has(name)).sort()).toEqual(
    [...OTHER_CHANGES, ...PAGES].sort(),
  );
});
