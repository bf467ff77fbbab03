/*
 * Draws map tiles and answers geocoding requests in both directions from the lists of cities and
 * dealerships. A point becomes the nearest dealership's address or an invented one computed from
 * its coordinates; a text is looked up among the places prepared when the module loads. Points are
 * kept longitude first throughout, while requests and answers name the latitude first.
 */
import { Hono } from 'hono';

import { createTileDrawer } from '../pictures/createTileDrawer.ts';
import { streets } from '../pictures/map/names.ts';
import { cities } from '../world/cities.ts';
import { dealerships } from '../world/dealerships.ts';

type Point = [longitude: number, latitude: number];

/**
 * Longitude counts half, as a degree of it is about half as long as one of latitude near 60°
 * north. The result is in degrees of latitude, so 0.001 is roughly 110 metres.
 */
const distance = ([x1, y1]: Point, [x2, y2]: Point) => Math.hypot((x1 - x2) / 2, y1 - y2);

/**
 * On a tie the earlier place wins. An empty list throws, since reduce has no starting value.
 */
const nearest = <Place extends { coordinates: Point }>(places: Place[], point: Point) =>
  places.reduce((best, place) =>
    distance(place.coordinates, point) < distance(best.coordinates, point) ? place : best,
  );

const result = (formatted_address: string, [lng, lat]: Point) => ({
  formatted_address,
  geometry: { location: { lat, lng } },
});

/** The address of a point: a known one close by, or a street and a house that are always the same there. */
function addressOf(point: Point) {
  const city = nearest(cities, point).title.ru;
  const dealership = nearest(dealerships, point);
  if (distance(dealership.coordinates, point) < 0.001) return `${dealership.address.ru}, ${city}, Россия`;
  // Cells of 0.005 degrees share an address. For 37.62, 55.75 column is 7524 and row 11150, so the
  // house is 1 + 86118 % 90 = 79. Math.abs keeps the street's index from going negative.
  const [column, row] = point.map((degrees) => Math.round(Math.abs(degrees) * 200));
  return `${streets[(column + row) % streets.length]}, ${1 + ((column * 7 + row * 3) % 90)}, ${city}, Россия`;
}

const places = [
  ...dealerships.map(({ city, address, coordinates }) => ({
    text: `${address.ru}, ${cities.find(({ name }) => name === city)?.title.ru}, Россия`,
    coordinates,
  })),
  ...cities.map(({ title, coordinates }) => ({ text: title.ru, coordinates })),
];

const drawTile = createTileDrawer(cities);

/** The map's tiles, and the outside service that finds addresses and points. */
export const maps = new Hono()
  .get('/tiles/:zoom/:column/:row', ({ req }) => {
    const { zoom, column, row } = req.param();
    // parseInt stops at the first character that is no digit, so a row may carry a file ending.
    const tile = drawTile(Number(zoom), Number(column), Number.parseInt(row, 10));
    return new Response(tile, {
      headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
    });
  })
  .get('/maps/api/geocode/json', ({ req, json }) => {
    const point = req.query('latlng')?.split(',').map(Number);
    if (point) return json({ results: [result(addressOf([point[1], point[0]]), [point[1], point[0]])] });
    const words = (req.query('address') ?? '').toLowerCase().match(/[\p{L}\d]+/gu) ?? [];
    // The length check matters: every is true for an empty list, so a blank address would match
    // all places.
    const fits = (text: string) => words.length > 0 && words.every((word) => text.includes(word));
    const found = places.filter(({ text }) => fits(text.toLowerCase()));
    return json({ results: found.slice(0, 5).map(({ text, coordinates }) => result(text, coordinates)) });
  });
