import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { cityOf } from '../world/cities.ts';
import { DAY, dayText, HOUR, isoText } from '../world/dates.ts';
import type { Rent, Tires } from '../world/Rent.ts';
import { isActive, newId } from '../world/rents.ts';
import type { Text } from '../world/texts.ts';
import { created, type CallRequest, type Calls } from './Call.ts';

/** The tires need this long to reach the dealership. */
const FIRST_DAY = 6;
const OPENS = 10;
const CLOSES = 18;

const statusNames: Record<NonNullable<Tires['ticket']>['status'], Text> = {
  CREATED: { ru: 'Заявка отправлена', en: 'Request sent' },
  REQUEST_SENDED: { ru: 'Заявка отправлена', en: 'Request sent' },
  RECORD_CONFIRMED: { ru: 'Запись подтверждена', en: 'Appointment confirmed' },
  REQUEST_CLOSED: { ru: 'Заявка закрыта', en: 'Request closed' },
  REQUEST_CANCELED: { ru: 'Заявка отменена', en: 'Request cancelled' },
};

/** These calls name a rent where they say car. */
function tireRent({ rents }: Account, rentId: string) {
  const rent = rents.find(({ id }) => id === rentId);
  if (!rent) throw new Refusal(400, 'There is no such rent');
  return rent;
}

function ticketHolder({ rents }: Account, ticketId: string) {
  const tires = rents.find((rent) => isActive(rent) && rent.tires?.ticket?.id === ticketId)?.tires;
  if (!tires?.ticket) throw new Refusal(400, 'There is no such ticket');
  return { tires, ticket: tires.ticket };
}

function appointment({ car, tires }: Rent) {
  if (!tires?.ticket) return [];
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
            address: address.ru,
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

export const tireFittingCalls: Calls = {
  'GET nest-carvesta/tirefit/schedule/:carId/appointments': ({
    account,
    params,
  }: CallRequest<{ carId: string }>) => {
    const rent = tireRent(account, params.carId);
    return {
      isEnabled: Boolean(rent.tires?.isEnabled),
      title: 'booking_for_tire_fitting',
      appointments: appointment(rent),
    };
  },

  'GET nest-carvesta/tirefit/schedule/:carId': ({
    world,
    account,
    params,
  }: CallRequest<{ carId: string; date: string }>) => {
    const { timeZone } = cityOf(tireRent(account, params.carId).car.dealership.city);
    const firstDay = dayText(world.now() + timeZone * HOUR + FIRST_DAY * DAY);
    if (params.date < firstDay) return [];
    return Array.from({ length: CLOSES - OPENS }, (_, index) => ({
      dateTime: isoText(Date.parse(params.date) + (OPENS + index - timeZone) * HOUR),
      // Every third hour has been taken by somebody.
      availability: index % 3 !== 1,
      dealerTz: timeZone,
    }));
  },

  'POST nest-carvesta/tirefit/schedule/:carId/make': ({
    world,
    account,
    params,
  }: CallRequest<{ carId: string; datetime: string }>) => {
    const { tires } = tireRent(account, params.carId);
    if (!tires || tires.ticket) throw new Refusal(400, 'There is an appointment already');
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
    ticketHolder(account, params.ticketId).ticket.isCancelling = true;
    return created();
  },

  'POST nest-carvesta/tirefit/cancell/:ticketId': ({
    account,
    params,
  }: CallRequest<{ ticketId: string }>) => {
    const { tires, ticket } = ticketHolder(account, params.ticketId);
    if (!ticket.isReadyForCancel) return { success: false };
    tires.ticket = undefined;
    return { success: true };
  },

  'POST nest-carvesta/tirefit/leaveFeedback/:ticketId': () => created(),
};
