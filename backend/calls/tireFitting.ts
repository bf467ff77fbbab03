/*
 * Answers the calls about tire fitting: the free hours of a day, making an appointment, showing it
 * and taking it back. The state is `rent.tires`, with room for one ticket at a time. A ticket is
 * made only for an hour that `slotsOf` offers, so the list and the booking follow the same rules.
 * Giving it up takes two calls: one asks for it, the other removes the ticket once it is marked as
 * ready.
 */
import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { cityOf } from '../world/cities.ts';
import { DAY, dayText, HOUR, isoText } from '../world/dates.ts';
import type { Rent, Tires } from '../world/Rent.ts';
import { isActive, newId } from '../world/rents.ts';
import type { Language, Text } from '../world/texts.ts';
import type { World } from '../world/World.ts';
import { created, type CallRequest, type Calls } from './Call.ts';

/** The tires need this long to reach the dealership. */
const FIRST_DAY = 6;
/**
 * Hours on the dealership's own clock. The closing hour is no slot itself: the last one begins at
 * 17.
 */
const OPENS = 10;
const CLOSES = 18;

/**
 * Keyed by the ticket's status type, so a status added there fails the type check until it has a
 * text here.
 */
const statusNames: Record<NonNullable<Tires['ticket']>['status'], Text> = {
  CREATED: { ru: 'Заявка отправлена', en: 'Request sent' },
  REQUEST_SENDED: { ru: 'Заявка отправлена', en: 'Request sent' },
  RECORD_CONFIRMED: { ru: 'Запись подтверждена', en: 'Appointment confirmed' },
  REQUEST_CLOSED: { ru: 'Заявка закрыта', en: 'Request closed' },
  REQUEST_CANCELED: { ru: 'Заявка отменена', en: 'Request cancelled' },
};

/**
 * Finds ended rents too, whereas `ticketHolder` looks at active ones only.
 */
function tireRent({ rents }: Account, rentId: string) {
  const rent = rents.find(({ id }) => id === rentId);
  if (!rent) throw new Refusal(400, 'There is no such rent');
  return rent;
}

/**
 * Returns the ticket together with its `tires`, since removing it means clearing the field of the
 * holder.
 */
function ticketHolder({ rents }: Account, ticketId: string) {
  const tires = rents.find((rent) => isActive(rent) && rent.tires?.ticket?.id === ticketId)?.tires;
  if (!tires?.ticket) throw new Refusal(400, 'There is no such ticket');
  return { tires, ticket: tires.ticket };
}

function appointment({ car, tires }: Rent, lang: Language) {
  if (!tires?.ticket) return [];
  // Whatever is not named here lands in `dates` and is sent within `metadata`, `preDate` for
  // example. A field added to the ticket goes out as well unless it is taken out on this line.
  const { id, createdAt, status, isCancelling, ...dates } = tires.ticket;
  const { address, city } = car.dealership;
  return [
    {
      ticket: {
        id,
        createdAt,
        status,
        statusName: statusNames[status],
        metadata: {
          dealer: {
            address: address[lang],
            phone: '+74950000000',
            city: cityOf(city).title,
            tz: cityOf(city).timeZone,
          },
          ...dates,
          alerts: isCancelling ? [{ type: 'cancellationRequest' }] : [],
        },
      },
    },
  ];
}

/** The hours of one of the dealership's days. */
function slotsOf(world: World, { car, tires }: Rent, day: string) {
  const { timeZone } = cityOf(car.dealership.city);
  // The offset is added first so that the day is the dealership's, not the UTC one. The days are
  // then compared as texts, which needs the year first and months and days of two digits.
  const firstDay = dayText(world.now() + timeZone * HOUR + FIRST_DAY * DAY);
  if (day < firstDay) return [];
  return Array.from({ length: CLOSES - OPENS }, (_, index) => {
    // `day` is read as midnight UTC, so the offset is subtracted: in a zone of 3 the first slot,
    // 10:00, is 07:00 UTC. Indexes 1, 4 and 7 are taken, which are 11:00, 14:00 and 17:00. `taken`
    // has to hold texts just as `isoText` writes them, as they are compared literally.
    const dateTime = isoText(Date.parse(day) + (OPENS + index - timeZone) * HOUR);
    // Every third hour has been taken by somebody.
    return {
      dateTime,
      availability: index % 3 !== 1 && !tires?.taken?.includes(dateTime),
      dealerTz: timeZone,
    };
  });
}

export const tireFittingCalls: Calls = {
  'GET nest-carvesta/tirefit/schedule/:rentId/appointments': ({
    account,
    lang,
    params,
  }: CallRequest<{ rentId: string }>) => {
    const rent = tireRent(account, params.rentId);
    return {
      isEnabled: Boolean(rent.tires?.isEnabled),
      title: 'booking_for_tire_fitting',
      appointments: appointment(rent, lang),
    };
  },

  'GET nest-carvesta/tirefit/schedule/:rentId': ({
    world,
    account,
    params,
  }: CallRequest<{ rentId: string; date: string }>) =>
    slotsOf(world, tireRent(account, params.rentId), params.date),

  'POST nest-carvesta/tirefit/schedule/:rentId/make': ({
    world,
    account,
    params,
  }: CallRequest<{ rentId: string; datetime: string }>) => {
    const rent = tireRent(account, params.rentId);
    const { tires } = rent;
    // Refuses a rent without tires as well as one that has its ticket.
    if (!tires || tires.ticket) throw new Refusal(400, 'There is an appointment already');
    const wanted = Date.parse(params.datetime);
    // A day of the dealership may begin on the day before in UTC.
    const slots = [0, 1].flatMap((days) => slotsOf(world, rent, dayText(wanted + days * DAY)));
    // Compares instants, not texts, so another notation of the same moment is accepted too.
    if (!slots.some(({ dateTime, availability }) => availability && Date.parse(dateTime) === wanted))
      throw new Refusal(409, 'This time is taken');
    tires.ticket = {
      id: newId(),
      createdAt: isoText(world.now()),
      status: 'CREATED',
      preDate: params.datetime,
    };
    return created();
  },

  'POST nest-carvesta/tirefit/cancellation/:ticketId': ({
    account,
    params,
  }: CallRequest<{ ticketId: string }>) => {
    // Only marks the wish, which `appointment` shows as an alert. The ticket stays and goes on
    // blocking a new one.
    ticketHolder(account, params.ticketId).ticket.isCancelling = true;
    return created();
  },

  'POST nest-carvesta/tirefit/cancell/:ticketId': ({
    account,
    params,
  }: CallRequest<{ ticketId: string }>) => {
    const { tires, ticket } = ticketHolder(account, params.ticketId);
    // A ticket not yet ready is an ordinary answer with `success` false, while an unknown one is
    // refused by `ticketHolder`.
    if (!ticket.isReadyForCancel) return { success: false };
    // With the field empty, `make` accepts a new appointment for this rent.
    tires.ticket = undefined;
    return { success: true };
  },

  'POST nest-carvesta/tirefit/leaveFeedback/:ticketId': () => created(),
};
