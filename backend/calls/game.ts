/*
 * Runs a promotion game that is tied to a rent. The game object on the rent is the shared state:
 * joining, cancelling, resetting and finishing change it in place, and the statistics and rating
 * are computed from it. Calls with a vehicle id look the game up by that rent, while most others
 * let playing choose the rent. Two fields move apart: status follows taking part in the promotion,
 * statusGame the run of the game itself.
 */
import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { DAY, SECOND } from '../world/dates.ts';
import type { Game, Rent } from '../world/Rent.ts';
import { findOwnRent } from '../world/rents.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

const PRIZES = 200;

/**
 * Kept in lower case, because the nickname is lowered before the lookup.
 */
const takenNames = new Set(['racer', 'гонщик']);

/** The rent with which the customer plays, or could. */
function playing({ rents }: Account) {
  // A game already joined goes before one that can only be joined, whatever the order of the
  // rents.
  const rent = rents.find(({ game }) => game && game.status !== 'CanJoin') ?? rents.find(({ game }) => game);
  if (!rent?.game) throw new Refusal(409, 'No rent takes part in the game');
  // The check above proves that game is there, but the type of rent doesn't show it, hence the
  // cast.
  return rent as Rent & { game: Game };
}

/**
 * Gives undefined both for a rent that isn't the customer's and for one without a game, so callers
 * handle the two alike.
 */
const gameOf = (account: Account, carId: string | number) => findOwnRent(account, carId)?.game;

/**
 * Day 3 gives 74 current and 3 * 79 = 237 total points; day 0 gives zero for both.
 */
const pointsOf = ({ currentDay }: Game) => ({
  currentPoint: currentDay ? 74 : 0,
  totalPoint: currentDay * 79,
});

/**
 * Length of the progress bar for each driver status, used by the game status and the daily
 * statistic so that they agree.
 */
const barOf = { great_driver: 5, good_driver: 3, bad_driver: 1, want_to_vavova: 0 };

/** A round trip from the dealership, with sharp turns close together where it begins. */
function dayTrack({ car }: Rent) {
  // Coordinates are stored with the longitude first.
  const [longitude, latitude] = car.dealership.coordinates;
  const track = Array.from({ length: 40 }, (_, step) => {
    // Dividing by 39, the last step, makes the angle run from 0 to a full turn, so the first and
    // last points both fall on the dealership.
    const angle = (step / 39) * 2 * Math.PI;
    return {
      lat: latitude + 0.03 * Math.sin(angle) + 0.006 * Math.sin(5 * angle),
      lng: longitude + 0.05 * (1 - Math.cos(angle)),
    };
  });
  // The first three marks sit within 0.0004 degrees of each other, and the other two are far along
  // the way. The indexes must stay below the 40 points of the track.
  const violation = [
    { ...track[1], violations: { sharpTurnLeft: 1 } },
    { lat: track[1].lat + 0.0003, lng: track[1].lng, violations: { sharpBraking: 1, highSpeed: 1 } },
    { lat: track[1].lat, lng: track[1].lng + 0.0004, violations: { sharpAcceleration: 1 } },
    { ...track[14], violations: { sharpTurnRight: 1 } },
    { ...track[27], violations: { offRoadSensor: 1 } },
  ];
  return { track, violation };
}

/**
 * Sorted from the most points to the fewest, since the position in the list is the place in the
 * rating.
 */
const drivers = [
  ['Ласточка', 2140],
  ['Северный ветер', 2096],
  ['Ника', 2051],
  ['Dorna Fan', 1988],
  ['Тихоход', 1932],
  ['Кот за рулём', 1877],
  ['Маршрут 66', 1820],
  ['Полина', 1764],
  ['Зимняя резина', 1701],
  ['Олег С.', 1655],
  ['Пятая передача', 1598],
  ['Ровный газ', 1543],
  ['Навигатор', 1490],
  ['Снежок', 1431],
  ['Объезд', 1377],
  ['Рассвет', 1312],
  ['Белка', 1266],
  ['Маяк', 1201],
  ['Пешеход', 1148],
  ['Запаска', 1090],
] as const;

/** The customer's place in the rating. */
const OWN_PLACE = 4;

export const gameCalls: Calls = {
  'nest-carvesta/new-year-promo/check-status/:vehicleId': ({
    account,
    params,
  }: CallRequest<{ vehicleId: string }>) => {
    const game = gameOf(account, params.vehicleId);
    // Without a game the answer is undefined, not an object with an empty status.
    return game && { status: game.status };
  },

  'nest-carvesta/new-year-promo/check-flow/:vehicleId': ({
    account,
    params,
  }: CallRequest<{ vehicleId: string }>) => ({
    newUser: Boolean(gameOf(account, params.vehicleId)?.newUser),
  }),

  'nest-carvesta/new-year-promo/check-nickName/:nickName': ({
    params,
  }: CallRequest<{ nickName: string }>) => {
    if (takenNames.has(params.nickName.toLowerCase())) throw new Refusal(409, 'The nickname is taken');
    return done;
  },

  'nest-carvesta/new-year-promo/join': ({
    world,
    account,
    params,
  }: CallRequest<{ vehicleId: number; nickName?: string }>) => {
    const game = gameOf(account, params.vehicleId);
    // The optional chaining also refuses a rent that has no game at all.
    if (game?.status !== 'CanJoin') throw new Refusal(409, 'This rent cannot join the game');
    const nickName = params.nickName ?? String(account.id);
    // The game starts a day after joining. Until the customer joins again, later calls find this
    // rent through its changed status.
    Object.assign(game, { status: 'Created', startedAt: world.now() + DAY, nickName });
    return done;
  },

  'nest-carvesta/new-year-promo/cancel-promo': ({ account }) => {
    // Back to the state that join asks for, so the customer can enter again. The nickname and the
    // points' day stay as they were.
    playing(account).game.status = 'CanJoin';
    return done;
  },

  'nest-carvesta/new-year-promo/get-gift': ({ account }) => {
    playing(account).game.status = 'Complete';
    return done;
  },

  'nest-carvesta/new-year-promo/check-vin': ({ account }) => account.rents.some(({ game }) => game?.hasWon),

  'nest-carvesta/new-year-promo/game-status': ({ account }) => {
    const { game } = playing(account);
    return {
      userName: game.nickName,
      currentDay: game.currentDay,
      gameStart: Math.floor(game.startedAt / SECOND),
      ...pointsOf(game),
      currentRating: OWN_PLACE,
      totalDrivers: 1840,
      driverStatus: game.driverStatus,
      progressPoint: barOf[game.driverStatus],
      statusGame: game.statusGame,
      prizesCount: PRIZES,
    };
  },

  'nest-carvesta/new-year-promo/get-statistic': ({ account, params }: CallRequest<{ day: string }>) => {
    // Comes before the day is looked at, so a customer without a game gets the 409 whatever day is
    // asked for.
    const rent = playing(account);
    // One day with a trip, one without, and one that cannot be read.
    if (params.day === '3') throw new Refusal(500, 'The day is not ready');
    const hasTrip = params.day !== '2';
    // A day without a trip takes the status whose bar is 0, to match its empty track and zero
    // points.
    const driverStatus = hasTrip ? rent.game.driverStatus : 'want_to_vavova';
    return {
      ...(hasTrip ? dayTrack(rent) : { track: [], violation: [] }),
      dayPoint: hasTrip ? 74 : 0,
      driverStatus,
      progressPoint: barOf[driverStatus],
      userDays: [],
    };
  },

  'nest-carvesta/new-year-promo/drivers-top': ({ account }) => {
    const { game } = playing(account);
    // The others move with the customer's points, so that the place stays.
    const [, own] = drivers[OWN_PLACE - 1];
    // On day 3 the customer has 237 points, so the leader shows 2140 / 1988 * 237, rounded to 255.
    // The customer's own row divides 1988 by itself and gives exactly 237. On day 0 all rows show
    // 0.
    return drivers.map(([name, points], index) => {
      const checkUser = index === OWN_PLACE - 1;
      return {
        name: checkUser ? game.nickName : name,
        points: Math.round((points / own) * pointsOf(game).totalPoint),
        checkUser,
      };
    });
  },

  'GET api/pmobile/mta/new-year-game/getUser': ({ account }) => {
    const { game, car } = playing(account);
    return { userName: game.nickName, sim_id: car.simId };
  },

  'POST api/pmobile/mta/new-year-game/reset/:userName': ({ world, account }) => {
    const startedAt = world.now() + DAY;
    // Leaves status alone, so the customer remains in the promotion while the game goes back to
    // waiting with a new start a day ahead.
    Object.assign(playing(account).game, { statusGame: 'AWAIT', currentDay: 0, startedAt });
    return {};
  },

  // Whoever plays without a nickname sends none.
  'POST api/pmobile/mta/new-year-game/finish-game/:userName{.*}': ({ account }) => {
    // The name in the path isn't read; the game is found through the account.
    playing(account).game.statusGame = 'FINISHED';
    return {};
  },
};
