import type { Context, MiddlewareHandler } from 'hono';

import { API_ROOT } from './calls/Call.ts';
import { Refusal } from './Refusal.ts';
import type { Failure } from './world/Failure.ts';
import type { World } from './world/World.ts';

/** The failure that waits for this call of this customer, one time fewer left. */
function takeFailure(world: World, method: string, path: string, phone?: string) {
  const isMeant = ({ call, phone: whose }: Failure) => {
    const name = call.startsWith(`${method} `) ? call.slice(method.length + 1) : call;
    return (!whose || whose === phone) && (path === name || path.startsWith(`${name}/`));
  };
  const failure = world.failures.find(isMeant);
  if (failure?.times) {
    failure.times -= 1;
    if (failure.times === 0) world.failures = world.failures.filter((other) => other !== failure);
  }
  return failure;
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Closes the connection under the request. Without a port there is none, and the answer is empty. */
function dropConnection({ env }: Context) {
  env?.outgoing?.destroy();
  return new Response(null, { headers: { 'x-hono-already-sent': 'true' } });
}

async function changeAnswer(context: Context, isWrapped: boolean, change: Record<string, unknown>) {
  const body = await context.res.json();
  const changed = isWrapped ? { ...body, result: { ...body.result, ...change } } : { ...body, ...change };
  context.res = Response.json(changed, { status: context.res.status });
}

/** Lets single calls go wrong, as the control address has been told to. */
export const failures =
  (world: World, phoneOf: (context: Context) => Promise<string | undefined>): MiddlewareHandler =>
  async (context, next) => {
    const path = context.req.path.slice(1);
    const name = path.startsWith(API_ROOT) ? path.slice(API_ROOT.length) : path;
    const failure = world.failures.length
      ? takeFailure(world, context.req.method, name, await phoneOf(context))
      : undefined;
    if (!failure) return next();

    const isWrapped = name !== path && !name.startsWith('mta/'); // calls to the cars are plain ones
    const { delay, drop, error, status, body, answer, change } = failure;
    if (delay) await wait(delay);
    if (drop) return dropConnection(context);
    if (error) return new Refusal(error.code, error.message).answer(isWrapped);
    if (status || body !== undefined) return new Response(body, { status: status ?? 200 });
    if (answer !== undefined) return Response.json(isWrapped ? { result: answer } : answer);

    await next();
    if (change) await changeAnswer(context, isWrapped, change);
  };
