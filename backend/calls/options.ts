/*
 * Leads from a chosen configuration to one concrete car. The first call counts the fitting cars at
 * each dealership of the city, the second picks a free car at the chosen dealership and prices it
 * under the chosen plan. Both pass the configuration on by spread to the stock search.
 */
import { Refusal } from '../Refusal.ts';
import { dealerships } from '../world/dealerships.ts';
import { options } from '../world/options.ts';
import { carPicture } from '../world/picturePaths.ts';
import { monthlyTerms, planOf } from '../world/prices.ts';
import { freeCar } from '../world/rents.ts';
import { carsFor, countOf, fleetOf, tariffOf } from '../world/stock.ts';
import type { CallRequest, Calls } from './Call.ts';

/**
 * The field names matter beyond this type: the spread hands them on as they are, so they have to
 * match what the search reads.
 */
type Configuration = {
  model: string | null;
  engine: string | null;
  color: string | null;
  /** "organization" for companies. */
  user_type?: string;
};

/** From the chosen configuration to the car that will be booked. */
export const optionCalls: Calls = {
  'freedom/getDealership': ({
    city,
    lang,
    params,
  }: CallRequest<Configuration & { fleet: string; lon: number; lat: number }>) => {
    // The fleet is a tariff's id, or the price type of one of the first tariff's plans.
    const fitting = carsFor({ ...params, fleet: fleetOf(params.fleet) ?? 'freedom' });
    // A dealership without a fitting car is still listed; only its counts tell the difference.
    return dealerships
      .filter((dealership) => dealership.city === city)
      .map((dealership) => {
        // Compared by identity, so cars must refer to the very objects in the dealerships list.
        const own = fitting.filter((car) => car.dealership === dealership);
        return {
          last_id: dealership.id,
          enum: dealership.enum,
          rus_name: dealership.name[lang],
          address: dealership.address.ru,
          address_en: dealership.address.en,
          loc: { coordinates: dealership.coordinates },
          details: {
            vehicles_count: countOf(own, 'stock'),
            vehicles_count_preorder: countOf(own, 'preorder'),
          },
        };
      });
  },

  'freedom/getOptionScreen': ({
    account,
    lang,
    params,
  }: CallRequest<Configuration & { type: string; product: string; transport_park: string }>) => {
    const plan = planOf(tariffOf(params), params.type);
    const fleet = fleetOf(params.product);
    // The application calls the dealership transport_park, so it is passed again under the name
    // the search uses.
    const car = freeCar(account, { ...params, fleet, dealership: params.transport_park });
    // A missing plan is refused with the same words as a missing car, since the terms below need
    // both.
    if (!car || !plan) throw new Refusal(409, 'The car has been taken');
    // Monthly prices go by the trim of the car found, not by the model alone.
    const { price, mileageLimit } = monthlyTerms(account, car.trim, plan);
    return {
      vehicle: { last_id: car.id },
      duration: plan.size,
      options,
      image: carPicture(car.model, car.paint),
      month_price: price,
      available_mileage: mileageLimit,
      dealership: { enum: car.dealership.enum, address: car.dealership.address[lang] },
    };
  },
};
