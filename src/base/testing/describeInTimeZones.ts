import { readFileSync } from 'node:fs';

// A test sees only a copy of the process, whose zone moves no clock. Node's own functions know the real one.
const setTimeZone = new (readFileSync.constructor as FunctionConstructor)('zone', 'process.env.TZ = zone');

const ownZone = Intl.DateTimeFormat().resolvedOptions().timeZone;
const zones = ['UTC', 'Europe/Moscow', 'America/New_York'] as const;

/** Runs tests on phones at, east and west of UTC. */
export function describeInTimeZones(body: (zone: (typeof zones)[number]) => void) {
  describe.each(zones)('on a phone in %s', (zone) => {
    beforeAll(() => setTimeZone(zone));
    afterAll(() => setTimeZone(ownZone));
    body(zone);
  });
}
