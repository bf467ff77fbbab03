import { Hono } from 'hono';

import { Refusal } from './Refusal.ts';
import type { Account } from './world/Account.ts';
import { accountOf, resetAccount } from './world/accountOf.ts';
import type { Failure } from './world/Failure.ts';
import type { Rent } from './world/Rent.ts';
import { isActive } from './world/rents.ts';
import { moveRent } from './world/rentTerms.ts';
import type { World } from './world/World.ts';

type Command = {
  /** Left out, the command is about everybody, and only failures can be set or taken back. */
  phone?: string;
  reset?: boolean;
  fail?: Omit<Failure, 'phone'>;
  account?: Partial<Account>;
  rent?: Partial<Rent> & { vehicle_id?: number };
  startNow?: boolean;
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays the change over the record, field by field down to lists and plain values. */
function change(record: Record<string, unknown>, changes: Record<string, unknown>) {
  for (const [name, value] of Object.entries(changes)) {
    const present = record[name];
    if (isRecord(present) && isRecord(value)) change(present, value);
    else record[name] = value;
  }
}

function changeRent(world: World, account: Account, { rent: changes = {}, startNow }: Command) {
  const { vehicle_id, ...fields } = changes;
  const rent = account.rents.find((own) => isActive(own) && (!vehicle_id || own.car.id === vehicle_id));
  if (!rent) throw new Refusal(409, 'There is no such rent');
  change(rent, fields);
  if (startNow) moveRent(rent, world.now());
}

function obey(world: World, command: Command) {
  const { phone, reset, fail } = command;
  if (reset) world.failures = world.failures.filter((failure) => failure.phone !== phone);
  if (fail) world.failures.push({ ...fail, phone });
  if (!phone) return;

  const account = reset ? resetAccount(world, phone) : accountOf(world, phone);
  if (command.account) change(account, command.account);
  if (command.rent || command.startNow) changeRent(world, account, command);
}

/** The address by which tests and developers change the world. The application never calls it. */
export const control = (world: World) =>
  new Hono()
    .post('/', async ({ req, json }) => {
      obey(world, await req.json<Command>());
      return json({ status: 'ok' });
    })
    .onError((error, { json }) => json({ error: error.message }, 400));
