/*
 * Holds the cities with their time zones, map points and number plate endings, and finds one by
 * its name. Dealerships refer to a city by that name, and newCar uses the lookup to finish a car's
 * plate.
 */
import type { Text } from './texts.ts';

/**
 * timeZone is a fixed number of whole hours, with no summer time. Passed to startOn, it turns the
 * 10 o'clock handover into 08:00 UTC for Kaliningrad (2) and 03:00 UTC for Krasnoyarsk (7).
 */
type City = {
  /** Also the locale key of the city's name. */
  name: string;
  title: Text;
  /** Hours from UTC. */
  timeZone: number;
  /** Longitude comes first, here and in every answer. */
  coordinates: [longitude: number, latitude: number];
  /** The last digits of its number plates. */
  plates: string;
};

/**
 * Moscow has to stay first, because cityOf falls back to the first entry. Each name must equal the
 * city column of the dealership table letter for letter, including the underscore in novo_sibirsk.
 */
export const cities: City[] = [
  {
    name: 'moscow',
    title: { ru: 'Москва', en: 'Moscow' },
    timeZone: 3,
    coordinates: [37.6176, 55.7558],
    plates: '799',
  },
  {
    name: 'st_petersburg',
    title: { ru: 'Санкт-Петербург', en: 'Saint Petersburg' },
    timeZone: 3,
    coordinates: [30.3156, 59.939],
    plates: '198',
  },
  {
    name: 'kazan',
    title: { ru: 'Казань', en: 'Kazan' },
    timeZone: 3,
    coordinates: [49.1088, 55.7963],
    plates: '716',
  },
  {
    name: 'nizhny_novgorod',
    title: { ru: 'Нижний Новгород', en: 'Nizhny Novgorod' },
    timeZone: 3,
    coordinates: [44.0065, 56.3268],
    plates: '152',
  },
  {
    name: 'samara',
    title: { ru: 'Самара', en: 'Samara' },
    timeZone: 4,
    coordinates: [50.1018, 53.1955],
    plates: '763',
  },
  {
    name: 'ekaterinburg',
    title: { ru: 'Екатеринбург', en: 'Yekaterinburg' },
    timeZone: 5,
    coordinates: [60.5975, 56.838],
    plates: '196',
  },
  {
    name: 'novo_sibirsk',
    title: { ru: 'Новосибирск', en: 'Novosibirsk' },
    timeZone: 7,
    coordinates: [82.9204, 55.0302],
    plates: '154',
  },
  {
    name: 'krasnodar',
    title: { ru: 'Краснодар', en: 'Krasnodar' },
    timeZone: 3,
    coordinates: [38.9753, 45.0355],
    plates: '193',
  },
  {
    name: 'rostov_on_don',
    title: { ru: 'Ростов-на-Дону', en: 'Rostov-on-Don' },
    timeZone: 3,
    coordinates: [39.7203, 47.2221],
    plates: '761',
  },
  {
    name: 'sochi',
    title: { ru: 'Сочи', en: 'Sochi' },
    timeZone: 3,
    coordinates: [39.7231, 43.5855],
    plates: '123',
  },
  {
    name: 'kaliningrad',
    title: { ru: 'Калининград', en: 'Kaliningrad' },
    timeZone: 2,
    coordinates: [20.5127, 54.7105],
    plates: '39',
  },
  {
    name: 'ufa',
    title: { ru: 'Уфа', en: 'Ufa' },
    timeZone: 5,
    coordinates: [55.9587, 54.7351],
    plates: '702',
  },
  {
    name: 'chelyabinsk',
    title: { ru: 'Челябинск', en: 'Chelyabinsk' },
    timeZone: 5,
    coordinates: [61.4292, 55.154],
    plates: '774',
  },
  {
    name: 'krasnoyarsk',
    title: { ru: 'Красноярск', en: 'Krasnoyarsk' },
    timeZone: 7,
    coordinates: [92.8672, 56.0184],
    plates: '124',
  },
  {
    name: 'perm',
    title: { ru: 'Пермь', en: 'Perm' },
    timeZone: 5,
    coordinates: [56.2502, 58.0105],
    plates: '159',
  },
  {
    name: 'voronezh',
    title: { ru: 'Воронеж', en: 'Voronezh' },
    timeZone: 3,
    coordinates: [39.2003, 51.6615],
    plates: '136',
  },
];

/**
 * Never returns undefined while the list has an entry, so callers need no check. The price is that
 * a misspelt name passes silently: "novosibirsk" would give a car Moscow's 799 plates.
 */
export const cityOf = (name: string) => cities.find((city) => city.name === name) ?? cities[0];
