/*
 * Answers what can be rented: models, then engines, colours, periods and prices of the one chosen.
 * `chosenCars` narrows the stock to the request, `groupBy` makes one record for each trim or paint
 * found in it, and `availabilityOf` describes the cars of that record. Prices take another way:
 * they come from the trim and the tariff, through `trimPrice` for the lowest one and `plansFor`
 * for the customer's own terms. The 'vehicle/' and 'freedom/' calls share these helpers and differ
 * in the names of their fields.
 */
import { Refusal } from '../Refusal.ts';
import { cars, type Car } from '../world/cars.ts';
import { modelOf, models, type Trim } from '../world/models.ts';
import { paints } from '../world/paints.ts';
import { carPicture, interiorPicture } from '../world/picturePaths.ts';
import {
  benefitsFor,
  countOfBenefit,
  lowestPrice,
  monthlyTerms,
  OVER_LIMIT_PRICE,
  plansOf,
} from '../world/prices.ts';
import { availabilityOf, carsFor, fleetOf, tariffOf } from '../world/stock.ts';
import type { Language } from '../world/texts.ts';
import type { CallRequest, Calls } from './Call.ts';

/** `product` is a tariff's id in capitals; a customer without a city sends null or nothing. */
type Chosen = {
  product: string;
  city?: string | null;
  model: string;
  /**
   * The `id` of a trim, as the lists of engines give it in `engine_id` and `enum`.
   */
  engine: string;
  /**
   * A paint's name or its hex value; `configurationOf` accepts both.
   */
  color: string;
  /**
   * When it belongs to a known car, `vehicle/aboutVehicle` describes that car and ignores the
   * model, engine and colour.
   */
  vehicle_id?: number;
  /** "organization" for companies. */
  user_type?: string;
};

/** The unit follows the number: "1.6 Turbo" becomes "1.6 L Turbo". */
const litres = ({ litres: volume }: Trim, lang: Language) =>
  volume.replace(/^\S+/, `$& ${lang === 'ru' ? 'л' : 'L'}`);

function chosenCars({ params, city }: CallRequest<Partial<Chosen>>) {
  const fleet = fleetOf(params.product ?? 'FREEDOM');
  // The spread comes first, so that the worked-out fleet and city replace what was sent. A city of
  // null or none falls back to the one of the request's header. A product without a fleet gives an
  // empty list and no refusal.
  return fleet ? carsFor({ ...params, fleet, city: params.city ?? city }) : [];
}

function knownModel(name: string) {
  const model = modelOf(name);
  // Unlike an unknown product or engine, which give empty lists, an unknown model is refused, with
  // code 409.
  if (!model) throw new Refusal(409, `There is no model ${name}`);
  return model;
}

function modelList(request: CallRequest<Chosen>) {
  const fleet = fleetOf(request.params.product);
  if (!fleet) return [];
  const all = chosenCars(request);
  // Goes through the models and not the cars, so a model without cars stays in the list, with a
  // `vehicles_count` of 0. Its `min_price` comes from the first trim and needs no car either.
  return models.map((model) => {
    const own = all.filter((car) => car.model === model);
    return {
      model: model.name,
      model_id: model.name,
      model_last_id: model.id,
      image: carPicture(model),
      image_map: carPicture(model),
      image_map_added: model.name === 'Harlow' ? [carPicture(model, model.paints[1])] : [],
      vehicles_count: own.length,
      min_price: trimPrice(model.trims[0], request),
      ...availabilityOf(own),
    };
  });
}

/** One record for each value that the cars differ in, with the cars that have it. */
function groupBy<Key>(list: Car[], keyOf: (car: Car) => Key) {
  // Keys are compared as objects, so cars fall into one group only if they share the same trim or
  // paint object; equal copies would make separate records. Groups keep the order in which their
  // first cars come.
  const groups = new Map<Key, Car[]>();
  for (const car of list) groups.set(keyOf(car), [...(groups.get(keyOf(car)) ?? []), car]);
  return [...groups];
}

const trimPrice = (trim: Trim, { params }: CallRequest<Partial<Chosen>>) =>
  lowestPrice(trim, tariffOf(params));

/**
 * The account goes into the terms, so two customers can see different prices for the same trim.
 * `mileageLimit` comes along, and the price lists pass it through `&&`: a plan without a limit has
 * no price for going over it either.
 */
function plansFor({ account, params }: CallRequest<Chosen>) {
  const trim = knownModel(params.model).trims.find(({ id }) => id === params.engine);
  // A trim of another model counts as unknown, because the search stays within the chosen model.
  if (!trim) return [];
  return plansOf(tariffOf(params)).map((plan) => ({ plan, ...monthlyTerms(account, trim, plan) }));
}

export const catalogCalls: Calls = {
  'vehicle/models': modelList,
  'freedom/getModels': modelList,

  'vehicle/modelEngines': (request: CallRequest<Chosen>) =>
    groupBy(chosenCars(request), (car) => car.trim).map(([trim, own]) => ({
      model: request.params.model,
      engine_id: trim.id,
      enum: trim.id,
      engine: trim.name,
      engVol: litres(trim, request.lang),
      power: trim.power,
      transmission: trim.transmission[request.lang],
      drivetrain: trim.drivetrain[request.lang],
      fuel_type: trim.fuel,
      type: trim.fuel,
      interiorTrim: trim.interior.trim,
      seat: trim.seats,
      min_price: trimPrice(trim, request),
      ...(trim.interior.trim === 'Leather' && {
        additionalInfoLink: `${request.origin}/documents/equipment.pdf`,
      }),
      ...availabilityOf(own),
    })),

  'vehicle/modelEngColors': (request: CallRequest<Chosen>) =>
    groupBy(chosenCars(request), (car) => car.paint).map(([paint, own]) => {
      // The first car can speak for the group: a group is made by a car, so it has at least one.
      // The interior and the price shown are those of this car's trim.
      const { model, trim } = own[0];
      return {
        color: paint.name,
        image: carPicture(model, paint, 'side'),
        interiorName: trim.interior.name,
        interiorColorHex: trim.interior.hex,
        interiorSquareImage: interiorPicture(trim.interior.hex),
        min_price: trimPrice(trim, request),
        ...availabilityOf(own),
      };
    }),

  // Every length is named; those without a plan have nothing on offer.
  'vehicle/modelEngColorPeriod': (request: CallRequest<Chosen>) => {
    // The offers are worked out once and then matched to the four lengths by `plan.size`.
    const offers = plansFor(request);
    return [1, 3, 6, 12].flatMap((duration) => {
      const offer = offers.find(({ plan }) => plan.size === duration);
      // A length without its own plan borrows the first offer, so that its record has a price and
      // a type to show. With plans for 1 and 12 months, 3 and 6 appear with the first plan's
      // price, but `availabilityOf` gets no cars for them.
      const { plan, price } = offer ?? offers[0] ?? {};
      // Reached when there are no offers at all; `flatMap` drops the empty list, and the whole
      // answer is empty.
      if (!plan) return [];
      return {
        pricePeriod: { duration, period: plan.priceType },
        min_price: price,
        sale: duration === 12,
        priceType: plan.priceType,
        plan: plan.priceType,
        fleet: fleetOf(request.params.product),
        ...availabilityOf(offer ? chosenCars(request) : []),
      };
    });
  },

  'vehicle/modelEngColorPeriodPrice': (request: CallRequest<Chosen>) =>
    plansFor(request).map(({ plan, price, mileageLimit }) => ({
      priceType: plan.priceType,
      pricePeriodTypeSize: plan.size,
      priceMileage: mileageLimit,
      priceFinePrice: mileageLimit && OVER_LIMIT_PRICE,
      min_price: price,
      periodPriceYear: mileageLimit && countOfBenefit(benefitsFor(request.account, plan), 'MILEAGE'),
      plan: plan.priceType,
    })),

  'vehicle/aboutVehicle': ({ params, lang }: CallRequest<Partial<Chosen>>) => {
    // A car and a configuration both have `model`, `trim` and `paint`, so either can fill the
    // answer. Without a `vehicle_id` the number is NaN, which equals no id, and the choice by
    // fields takes over.
    const { model, trim, paint } =
      cars.find((car) => car.id === Number(params.vehicle_id)) ?? configurationOf(params);
    return {
      model_name: model.name,
      gallery: [carPicture(model, paint), carPicture(model, paint, 'side')],
      images: [carPicture(model, paint, 'above')],
      color: paint.title[lang],
      engine: {
        caption: trim.name,
        displacement: litres(trim, lang),
        power: trim.power,
        fuel_type: trim.fuel,
        drivetrain: trim.drivetrain[lang],
        transmission: trim.transmission[lang],
      },
    };
  },

  'freedom/getPromo': ({ params, lang }: CallRequest<Chosen>) => {
    const model = knownModel(params.model);
    // The places are fixed for both languages: the first text belongs to the film, the second and
    // third to the two posters. A new text has to go into both lists at the same place.
    const texts = {
      ru: ['Создан для города и дальних дорог', 'Выберите свой цвет', 'Всё под рукой'],
      en: ['Made for the city and the long way', 'Pick your colour', 'Everything within reach'],
    }[lang];
    return {
      // The one film that there is shows this model.
      videos: model.name === 'Dorna' ? [{ video: '/videos/dorna.webm', description: texts[0], sort: 1 }] : [],
      images__: [
        {
          path: `/posters${carPicture(model, model.paints[1])}`,
          description: texts[1],
          sort: 2,
          color: '#333333',
        },
        {
          path: `/posters${carPicture(model, model.paints[0], 'side')}`,
          description: texts[2],
          sort: 3,
          color: '#333333',
        },
      ],
      details: [],
    };
  },

  'freedom/getModelEngines': (request: CallRequest<Chosen>) =>
    groupBy(chosenCars(request), (car) => car.trim).map(([trim, own]) => ({
      enum: trim.id,
      engine_id: trim.id,
      engine: trim.power,
      type: trim.fuel,
      seat: trim.seats,
      price: trimPrice(trim, request),
      ...availabilityOf(own),
    })),

  'freedom/getModelColors': (request: CallRequest<Chosen>) =>
    groupBy(chosenCars(request), (car) => car.paint).map(([paint, own]) => ({
      hex: paint.name,
      colorHex: paint.hex,
      color: paint.name,
      image: carPicture(own[0].model, paint, 'side'),
      price: trimPrice(own[0].trim, request),
      sale: false,
      ...availabilityOf(own),
    })),

  'freedom/getFreedomPrice': (request: CallRequest<Chosen>) =>
    plansFor(request).map(({ plan, price, mileageLimit }) => ({
      plan: plan.priceType,
      price,
      limit: mileageLimit,
      limit_price: mileageLimit && OVER_LIMIT_PRICE,
    })),

  'client/notifyWhenVehicleAllow': () => ({ success: true }),
};

/**
 * Fills the gaps of an incomplete choice: a missing or unknown engine gives the model's first
 * trim, and such a colour its first paint. The model has no such substitute and is refused when
 * unknown. Colours are searched among all `paints`, not just those of the model.
 */
function configurationOf({ model: name = '', engine, color }: Partial<Chosen>) {
  const model = knownModel(name);
  return {
    model,
    trim: model.trims.find(({ id }) => id === engine) ?? model.trims[0],
    paint:
      Object.values(paints).find((paint) => paint.name === color || paint.hex === color) ?? model.paints[0],
  };
}
