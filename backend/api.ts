/*
 * Turns the table of calls into a Hono application that answers for one world. A request passes
 * CORS, the control address and the middleware that can make it fail, and then reaches its route.
 * There the sender is admitted, the parameters are merged, the call runs, and its answer or
 * refusal gets the shape that the call's name asks for. Tokens and accounts lie in the `World`
 * that is handed in. Routes match in the order of registration, which is why the address for
 * unknown calls comes last.
 */
import { Hono, type Context } from 'hono';
import { cors } from 'hono/cors';

import { authCalls } from './calls/auth.ts';
import { API_ROOT, type CallRequest, type Calls } from './calls/Call.ts';
import { carCalls } from './calls/car.ts';
import { catalogCalls } from './calls/catalog.ts';
import { customerCalls } from './calls/customer.ts';
import { dailyCalls } from './calls/daily.ts';
import { documentCalls } from './calls/documents.ts';
import { driverCalls } from './calls/drivers.ts';
import { extensionCalls } from './calls/extension.ts';
import { gameCalls } from './calls/game.ts';
import { noticeCalls } from './calls/notices.ts';
import { optionCalls } from './calls/options.ts';
import { orderCalls } from './calls/orders.ts';
import { organizationCalls } from './calls/organization.ts';
import { paymentCalls } from './calls/payments.ts';
import { profileCalls } from './calls/profile.ts';
import { promotionCalls } from './calls/promotions.ts';
import { regionCalls } from './calls/regions.ts';
import { rentEndCalls } from './calls/rentEnd.ts';
import { rentCalls } from './calls/rents.ts';
import { tireFittingCalls } from './calls/tireFitting.ts';
import { control } from './control.ts';
import { failures } from './failures.ts';
import { documents } from './pages/documents.ts';
import { gateway } from './pages/gateway.ts';
import { maps } from './pages/maps.ts';
import { pictureAt } from './pages/pictureAt.ts';
import { Refusal } from './Refusal.ts';
import { accountOf, guestAccount } from './world/accountOf.ts';
import type { World } from './world/World.ts';

/**
 * The groups share one table, so a name that occurs in two of them would belong to the later one.
 */
const calls: Calls = {
  ...authCalls,
  ...carCalls,
  ...catalogCalls,
  ...customerCalls,
  ...dailyCalls,
  ...documentCalls,
  ...driverCalls,
  ...extensionCalls,
  ...gameCalls,
  ...noticeCalls,
  ...optionCalls,
  ...orderCalls,
  ...organizationCalls,
  ...paymentCalls,
  ...profileCalls,
  ...promotionCalls,
  ...regionCalls,
  ...rentEndCalls,
  ...rentCalls,
  ...tireFittingCalls,
};

/** What somebody without an account may ask. */
const openToGuests = new Set([
  'POST auth',
  'POST auth/otp',
  'POST auth/refresh',
  'POST auth/logout',
  'GET api/pmobile/documents/:name', // whoever knows the address of a rent's document
  'country/getCalendar',
  'country/getModels',
  'driving/getRestrictions',
  'freedom/getPromo',
  'locale/getRegions',
  'locale/locales',
  'locale/versions',
  'promo/getPromoUser',
  'vehicle/aboutVehicle',
  'vehicle/modelEngColors',
  'vehicle/modelEngines',
  'vehicle/models',
]);

/** An RPC call's answer is wrapped, and its parameters are too. A plain address has its method in its name. */
const isRpc = (name: string) => !name.includes(' ');

/** The fields of a JSON body or of a form; none where there is no body. */
async function bodyOf({ req }: Context): Promise<Record<string, unknown>> {
  // `askerOf` and `requestOf` both read the body of the same request. That works because Hono
  // keeps what it has read.
  if (!req.header('Content-Type')?.startsWith('application/json')) return req.parseBody();
  // Broken or empty JSON counts as a body without fields.
  return req.json<Record<string, unknown>>().catch(() => ({}));
}

/**
 * An address that is simply opened in a browser can't carry the header, so the token may stand in
 * the query. The header wins where both are sent.
 */
const tokenOf = ({ req }: Context) =>
  req.header('Authorization')?.replace('Bearer ', '') ?? req.query('token') ?? '';

function tokenOwner(world: World, context: Context) {
  const session = world.accessTokens.get(tokenOf(context));
  // An unknown token and an expired one look the same to the caller. At the very moment of
  // `expiresAt` the token has already ended.
  return session && session.expiresAt > world.now() ? session.phone : undefined;
}

/** The number behind a call, also behind one that is about to get its token. */
async function askerOf(world: World, context: Context) {
  const { phone, refreshToken } = (await bodyOf(context)) as Record<string, string>;
  // The refresh token is looked up here and not used up, so the call itself can still redeem it.
  return tokenOwner(world, context) ?? phone ?? world.refreshTokens.get(refreshToken);
}

/** The customer's account; throws the refusal that the service has for others. */
function admit(world: World, context: Context, name: string) {
  const phone = tokenOwner(world, context);
  // An expired token is no obstacle to an open call: it goes on with the guest account.
  if (!phone && !openToGuests.has(name)) throw new Refusal(401, 'Access denied! Token not found!');
  const account = phone ? accountOf(world, phone) : guestAccount();
  // Wrapped calls alone are stopped. Signing in is a plain address, so a refused customer still
  // gets a token and learns the reason from the next call.
  if (account.refusal && isRpc(name)) throw new Refusal(401, account.refusal);
  return account;
}

async function requestOf(world: World, context: Context, name: string): Promise<CallRequest> {
  const { req } = context;
  const body = await bodyOf(context);
  // Later sources win: the path over the body, and the body over the query. A wrapped call sent
  // without `params` spreads undefined, which adds no fields.
  return {
    world,
    account: admit(world, context, name),
    params: { ...req.query(), ...(isRpc(name) ? (body.params as object) : body), ...req.param() },
    lang: req.header('X-Lang') === 'en' ? 'en' : 'ru',
    city: req.header('X-City') || 'moscow',
    origin: new URL(req.url).origin,
    token: tokenOf(context),
  };
}

/** The service's side of every call, usable without a port: `api.request('/auth', …)`. */
export function createApi(world: World) {
  const api = new Hono();
  // Comes first, so that answers made further down, ordered failures among them, can be read by a
  // browser from another origin.
  api.use(cors({ allowMethods: ['GET', 'POST', 'DELETE', 'OPTIONS'] }));
  // Stands before the failures, so that an ordered failure can't cut off the control address.
  api.route('/control', control(world));
  api.use(failures(world, (context) => askerOf(world, context)));

  for (const [name, call] of Object.entries(calls)) {
    const isWrapped = isRpc(name);
    // 'vehicle/models' becomes POST and api/pmobile/vehicle/models, while 'POST auth/otp' is split
    // at its one space into method and path.
    const [method, path] = isWrapped ? ['POST', API_ROOT + name] : name.split(' ');
    api.on(method, `/${path}`, async (context) => {
      try {
        // `requestOf` has to be inside the `try`, because `admit` throws its refusals from there.
        const answer = await call((await requestOf(world, context, name)) as CallRequest<never>);
        // A call that needs a status or type of its own builds the `Response` itself, and it goes
        // out without wrapping.
        if (answer instanceof Response) return answer;
        // JSON drops fields that are undefined, so null keeps `result` in the answer of a call
        // that returned nothing.
        return Response.json(isWrapped ? { result: answer ?? null } : answer);
      } catch (error) {
        if (error instanceof Refusal) return error.answer(isWrapped);
        // Whatever is no refusal is a failure of the call: the details go to the log, and the
        // sender gets general words with code 500.
        console.error(name, error);
        return new Refusal(500, 'The call failed').answer(isWrapped);
      }
    });
  }

  api.route('/', gateway(world));
  api.route('/', maps);
  api.route('/documents', documents);
  // Two prefixes lead to the same pictures: '/customer/public/a.png' and '/public/a.png' both ask
  // for '/a.png'.
  for (const host of ['/customer/public', '/public'])
    api.get(`${host}/*`, ({ req }) => pictureAt(world, req.path.slice(host.length)));
  // Reached by names that no route above has taken. The body has the wrapped shape, but the status
  // is 501 as well, unlike a wrapped refusal with its 200.
  api.all(`/${API_ROOT}*`, ({ req }) => {
    // The 1 stands for the leading slash: 13 characters come off '/api/pmobile/client/nonsense',
    // and 'client/nonsense' is left.
    const name = req.path.slice(API_ROOT.length + 1);
    return Response.json({ error: { code: 501, message: `There is no call ${name}` } }, { status: 501 });
  });
  return api;
}
