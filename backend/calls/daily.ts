/*
 * Serves the tariff that is rented by the day, from closed dates and the choice of model to the
 * order itself. Periods arrive in Unix seconds and are turned into milliseconds before they reach
 * the shared rent code. The catalogue and the option screen both price through daysOf and
 * dailyTerms, so the same length leads to the same terms. The order looks its car up by id in the
 * country fleet and hands it to orderRent.
 */
import { Refusal } from '../Refusal.ts';
import { DAY, dayText, SECOND } from '../world/dates.ts';
import { dealerships } from '../world/dealerships.ts';
import { models } from '../world/models.ts';
import { options, optionsCost } from '../world/options.ts';
import { carPicture } from '../world/picturePaths.ts';
import { dailyTerms } from '../world/prices.ts';
import { freeCar, orderRent } from '../world/rents.ts';
import { daysBetween } from '../world/rentTerms.ts';
import { carsFor } from '../world/stock.ts';
import type { CallRequest, Calls } from './Call.ts';

/** Unix seconds. */
type Period = { start_date: number; end_date: number };

/**
 * The shared date code counts in milliseconds, hence the factor on both ends.
 */
const daysOf = ({ start_date, end_date }: Period) => daysBetween(start_date * SECOND, end_date * SECOND);

/** 1 to 8 January, and one closed day in the coming month. */
function closedDays(now: number) {
  // On 5 January 2025, eight days back is 28 December 2024, and adding one gives 2025. On 9
  // January the step back lands on 1 January 2025, so the list moves on to 2026.
  const year = new Date(now - 8 * DAY).getUTCFullYear() + 1; // until the holidays are over, the present one
  // The fixed zero in front of the day works because the days stop at 8.
  const holidays = Array.from({ length: 8 }, (_, day) => `${year}-01-0${day + 1}`);
  // Seventeen days after 20 December is 6 January, a holiday already in the list; the Set keeps
  // such a date from appearing twice. Both this and the sorting need dayText to write the same
  // year-month-day form as the holidays.
  return [...new Set([dayText(now + 17 * DAY), ...holidays])].sort();
}

/** The calendars of all tariffs, and the tariff that is rented by the day. */
export const dailyCalls: Calls = {
  'driving/getRestrictions': ({ world }) => {
    const closed = closedDays(world.now());
    return {
      delivery: true,
      restrictedFreedomDates: closed,
      restrictedVozoderedDates: closed,
      restrictedCountryDates: closed,
      permittedCountryStartDates: 10,
      freedomBorders: { min: 1, max: 30, maxYearPromoDays: 30, minPreorder: 21, maxPreorder: 60 },
      vavovaBorders: { min: 1, max: 14 },
      vozoderedBorders: { min: 1, max: 30 },
    };
  },

  'country/getCalendar': () => ['07'],

  'country/getModels': ({ account, city, lang, params }: CallRequest<Period & { city: string | null }>) => {
    const days = daysOf(params);
    // Fetched once, then filtered for the counts per model and per dealership. A null city in the
    // parameters falls back to the city of the request.
    const all = carsFor({ fleet: 'country', city: params.city ?? city });
    return {
      models: models.map((model) => {
        // The terms are per day but depend on the length. Five days at 3000 with 200 km a day give
        // a result of 15000 and 1000 km.
        const { price, mileageLimit } = dailyTerms(account, model, days);
        return {
          _id: `model-${model.id}`,
          enum: model.name,
          // The service writes these counts as texts.
          count: String(all.filter((car) => car.model === model).length),
          daily_price: price,
          result_price: price * days,
          result_mileage: mileageLimit * days,
          duration: days,
          image_map: carPicture(model),
        };
      }),
      dealerships: dealerships
        .filter((dealership) => dealership.city === (params.city ?? city))
        .map((dealership) => ({
          _id: `dealership-${dealership.id}`,
          enum: dealership.enum,
          rus_name: dealership.name[lang],
          address: dealership.address[lang],
          loc: { coordinates: dealership.coordinates },
          model_count: Object.fromEntries(
            models.map((model) => [
              model.name,
              all.filter((car) => car.model === model && car.dealership === dealership).length,
            ]),
          ),
        })),
    };
  },

  'country/getOptionScreen': ({
    account,
    params,
  }: CallRequest<Period & { model: string; dealer: string }>) => {
    // The model and dealership only narrow the search; the id of the car found goes back as
    // last_id, and its paint picks the picture.
    const car = freeCar(account, { fleet: 'country', model: params.model, dealership: params.dealer });
    if (!car) throw new Refusal(409, 'The car has been taken');
    const { price, mileageLimit } = dailyTerms(account, car.model, daysOf(params));
    return {
      vehicle: { last_id: car.id },
      options,
      image: carPicture(car.model, car.paint),
      daily_price: price,
      limit_mileage: mileageLimit,
    };
  },

  'order/createCountry': ({
    world,
    account,
    params,
  }: CallRequest<Period & { vehicle_id: number | null; options: string[] }>) => {
    const car = carsFor({ fleet: 'country' }).find(({ id }) => id === params.vehicle_id);
    // A null or unknown id ends here with a plain answer, whereas the option screen throws a
    // Refusal.
    if (!car) return { success: false };
    return orderRent(world, account, {
      tariff: 'country',
      car,
      start: params.start_date * SECOND,
      end: params.end_date * SECOND,
      optionsSum: optionsCost(params.options),
    });
  },
};
