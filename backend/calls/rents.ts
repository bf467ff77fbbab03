/*
 * Answers the calls about rents from the booking to the running drive: lists, details, moving,
 * cancelling, checking the car and starting. Small record builders turn a rent or a car into the
 * shapes the application reads, and several calls share them. The first entry of `statuses`
 * carries the state: `driving/checkVehicle` turns CREATED into CHECKING, and
 * `driving/startSession` turns that into STARTED. Lists give real instants, while the detailed
 * records give the dealership's clock.
 */
import { Refusal } from '../Refusal.ts';
import type { Car } from '../world/cars.ts';
import { cityOf } from '../world/cities.ts';
import { DAY, HOUR, isoText, SECOND } from '../world/dates.ts';
import { cancelRent, releaseNextCar } from '../world/endRent.ts';
import { carPicture } from '../world/picturePaths.ts';
import type { Rent } from '../world/Rent.ts';
import { findRent, isActive, ownRent, rentsDrivenBy } from '../world/rents.ts';
import { dealerClock, monthsOf, moveRent, paidMileage, payMonth, refundSum } from '../world/rentTerms.ts';
import { reportOf } from '../world/telemetry.ts';
import type { Language } from '../world/texts.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

type CarParams = { vehicle_id: number };

/**
 * `address` follows the language of the request, `address_en` is English whatever that language
 * is.
 */
const dealerRecord = ({ dealership }: Car, lang: Language) => ({
  rus_name: dealership.name[lang],
  address: dealership.address[lang],
  address_en: dealership.address.en,
  city: dealership.city,
  loc: { coordinates: dealership.coordinates },
});

/**
 * A delivered car has no dealership to name, so this label takes the place of the name.
 */
const deliveryPlace = { ru: 'Адрес доставки', en: 'Delivery address' };

/** Where the car is handed over, and has to be left in the end. */
export const placeOf = ({ car, delivery }: Rent, lang: Language) =>
  delivery
    ? { rus_name: deliveryPlace[lang], address: delivery.address, loc: delivery.point }
    : dealerRecord(car, lang);

const vehicleRecord = (car: Car) => ({
  last_id: car.id,
  model: car.model.name,
  license: car.license,
  vin: car.vin,
  sim_id: car.simId,
  image: carPicture(car.model, car.paint),
});

/** Of the lists, whose dates are real instants. */
const listRecord = (rent: Rent) => ({
  vehicle_id: rent.car.id,
  session_id: rent.id,
  status_session: rent.statuses,
  type_order: rent.tariff,
  date_start: isoText(rent.start),
  date_end: isoText(rent.end),
  date_created: isoText(rent.createdAt),
  license: rent.car.license,
  model: { enum: rent.car.model.name },
  sim_id: rent.car.simId,
});

/**
 * Serves the renter and additional drivers alike, so the rent is passed in and the account tells
 * which of them is asking.
 */
function drivingRecord({ world, account, lang }: CallRequest, rent: Rent) {
  const { mileage, mileageAtStart, fuel } = reportOf(world, rent);
  // The car's counter runs on from earlier use, so the distance of this rent is a difference. From
  // 10000 at the start to 10350 now makes 350; with 3000 paid for, 2650 are available. Beyond the
  // paid distance `available` stays at 0, while `real` keeps growing.
  const driven = mileage - mileageAtStart;
  const payed = paidMileage(rent);
  // Undefined when the caller's phone is not among the additional drivers, which makes both flags
  // below false.
  const driver = rent.drivers.find(({ phone }) => phone === account.phone);
  return {
    _id: rent.id,
    status_session: rent.statuses[0],
    type_order: rent.tariff,
    now: Math.floor(world.now() / SECOND),
    isAdditionalDriver: Boolean(driver),
    isRemovingFromSession: Boolean(driver?.leavesAt),
    all_dates: { date_start: dealerClock(rent, rent.start), date_end: dealerClock(rent, rent.end) },
    payed_dates: { date_start: dealerClock(rent, rent.start), date_end: dealerClock(rent, rent.paidUntil) },
    mileage: { available: Math.max(0, payed - driven), real: driven, payed },
    fuel: { pct: fuel, type: rent.car.trim.fuel, tank_side: 'left' },
    device: { mileage, loc: placeOf(rent, lang).loc },
    benefits: rent.benefits,
    vehicle: vehicleRecord(rent.car),
    dealer: dealerRecord(rent.car, lang),
  };
}

/** The act comes with the car. */
const rentDocuments = ({ id, statuses }: Rent) => [
  { typeDoc: 'subscription_agreement', url: `/documents/contract-${id}.pdf` },
  ...(statuses[0] === 'STARTED' ? [{ typeDoc: 'vech_acc_act', url: `/documents/act-${id}.pdf` }] : []),
];

/**
 * Calls open to additional drivers use `findRent` or `rentsDrivenBy`; those that change a rent go
 * through `ownRent`, which looks in the caller's account alone. The result of `findRent` may be
 * empty and is tested, that of `ownRent` is used straight away.
 */
export const rentCalls: Calls = {
  'driving/getActiveDrivings': ({ world, account }) => [
    ...account.rents.filter(isActive).map(listRecord),
    ...rentsDrivenBy(world, account).map((rent) => ({ ...listRecord(rent), isAdditionalDriver: true })),
  ],

  'driving/getActiveNewYear': ({ account }) =>
    account.rents.filter((rent) => isActive(rent) && rent.game?.status === 'CanJoin').map(listRecord),

  'reservationSession/history': ({ world, account }) =>
    [...account.rents, ...rentsDrivenBy(world, account)].map((rent) => ({
      _id: rent.id,
      typeOrder: rent.tariff,
      model: rent.car.model.name,
      license: rent.car.license,
      image: carPicture(rent.car.model, rent.car.paint, 'side'),
      dateStart: isoText(rent.start),
      dateEnd: isoText(rent.end),
      isActive: isActive(rent),
      status_session: rent.statuses[0],
      isAdditionalDriver: !account.rents.includes(rent),
      // Whoever only drives the car is no party to its contract.
      ...(account.rents.includes(rent) && { documents: rentDocuments(rent) }),
    })),

  'driving/getDriving': (request: CallRequest<CarParams>) => {
    const rent = findRent(request.world, request.account, request.params.vehicle_id);
    // A missing rent is told by a message in an ordinary answer, not by a `Refusal`.
    return rent ? drivingRecord(request, rent) : { message: 'session_not_found' };
  },

  'driving/getWaiting': ({ account, lang, params }: CallRequest<CarParams>) => {
    const rent = ownRent(account, params.vehicle_id);
    // The prolongation may stand behind another status, so the whole list is searched. With
    // STARTED first and the prolongation second, the answer shows the prolongation and takes the
    // present end as the start.
    const isProlonged = rent.statuses.includes('WAIT_PROLONGED_SESSION_START');
    return {
      dealer: { ...dealerRecord(rent.car, lang), workday: { start: '08:00', end: '22:00' } },
      vehicle: vehicleRecord(rent.car),
      session: {
        date_start: dealerClock(rent, isProlonged ? rent.end : rent.start),
        date_end: dealerClock(rent, rent.end),
        type_order: rent.tariff,
        status_session: isProlonged ? 'WAIT_PROLONGED_SESSION_START' : rent.statuses[0],
        price: rent.price,
        duration: monthsOf(rent),
        preorder: rent.car.supply === 'preorder',
      },
      delivery: rent.delivery ?? null,
      device: { loc: placeOf(rent, lang).loc },
    };
  },

  'driving/moveStart': ({ account, params }: CallRequest<CarParams & { date_start: string }>) => {
    const rent = ownRent(account, params.vehicle_id);
    const { timeZone } = cityOf(rent.car.dealership.city);
    // A daily rent names its hour; a monthly one keeps the time of day that it has.
    const [day, hour = dealerClock(rent, rent.start).slice(11, 16)] = params.date_start.split(' ');
    // The text is the dealership's local time. It is read as if it were UTC, then the offset is
    // taken away: 09:00 in a zone of 3 becomes 06:00 UTC. Without the Z the zone of the server
    // would slip in.
    const start = Date.parse(`${day}T${hour}Z`) - timeZone * HOUR;
    // An unreadable date gives NaN, which has to be stopped before `moveRent` writes it into the
    // rent.
    if (Number.isNaN(start)) return { code: 400, message: 'The date cannot be read' };
    moveRent(rent, start);
    return done;
  },

  'driving/cancelInfo': ({ account, params }: CallRequest<CarParams>) => ({
    fine: ownRent(account, params.vehicle_id).cancelFine,
  }),

  'driving/cancel': ({ account, params }: CallRequest<CarParams>) => {
    const rent = ownRent(account, params.vehicle_id);
    // A running rent is ended through `completion/endSession`, which settles it; cancelling is for
    // rents not yet started.
    if (rent.statuses[0] === 'STARTED') return { code: 409, message: 'The rent is running' };
    cancelRent(account, rent);
    // `rent` is still at hand after the cancellation, so the answer can be read from it.
    return {
      _id_session: rent.id,
      reasons: ['change_plans', 'want_change_vehicle', 'long_way_to_dealer', 'other_reason'],
      price: refundSum(rent),
      fine: rent.cancelFine,
    };
  },

  'driving/cancelMessage': () => done,

  'driving/checkVehicle': ({ account, params }: CallRequest<CarParams>) => {
    const rent = ownRent(account, params.vehicle_id);
    // Repeating the call, or making it during a running rent, changes nothing. The statuses after
    // the first are kept, since a prolongation may be among them.
    if (rent.statuses[0] === 'CREATED') rent.statuses = ['CHECKING', ...rent.statuses.slice(1)];
    return { session: { device_data: { checking: { doors: 'OPEN' } } } };
  },

  'driving/startSession': ({ world, account, params }: CallRequest<CarParams>) => {
    const rent = ownRent(account, params.vehicle_id);
    // Starting needs `driving/checkVehicle` first. A second start is refused as well, because the
    // status is STARTED by then, so the first month below cannot be paid twice.
    if (rent.statuses[0] !== 'CHECKING') throw new Refusal(409, 'The car has not been checked');
    rent.statuses = ['STARTED', ...rent.statuses.slice(1)];
    releaseNextCar(account, rent);
    // Both dates are equal as long as no month has been paid for.
    if (rent.paidUntil === rent.start) payMonth(rent); // a company's transfer has come by now
    // Set to the moment of the actual start, which can differ from the agreed `rent.start`.
    rent.telemetry.reportedAt = world.now();
    return { session: { _id: rent.id } };
  },

  'damage/get': ({ world, account, params }: CallRequest<CarParams>) =>
    findRent(world, account, params.vehicle_id)?.damages ?? [],

  'vehicle/getInsurance': ({ world, account, params }: CallRequest<{ vehicleLastId: number }>) => {
    const car = findRent(world, account, params.vehicleLastId)?.car;
    // Reads `car?.id` because it is defined before the car is tested; it is called only when there
    // is one. The end date is counted from the present time of the world, so a policy stays 200
    // days from its end.
    const policy = (type: string, series: string) => ({
      current: { type, docNum: `${series} ${car?.id}`, endDate: isoText(world.now() + 200 * DAY) },
    });
    return car ? { kasko: policy('kasko', 'AK 77'), osago: policy('osago', 'XXX 0240') } : {};
  },
};
