/*
 * Builds the network and the countryside once for all cities, then answers each tile request with
 * one SVG string. The inner function makes a tile object first, since the countryside, streets,
 * ways and names are all placed through it, and then joins the layers from back to front. Plans
 * and soundings share one index, so their order has to agree.
 */
import type { MapCity } from './map/createCityPlan.ts';
import { createCountryside } from './map/createCountryside.ts';
import { createNetwork, type Way } from './map/createNetwork.ts';
import { createTile } from './map/createTile.ts';
import { drawNames } from './map/drawNames.ts';
import { drawStreets } from './map/drawStreets.ts';

/**
 * In tile points, on top of half the river's width: at zoom 11 the river is 19 wide, so a sounding
 * must exceed 9.5 + 45 = 54.5 points.
 */
const ROOM_FOR_NAME = 45;

/**
 * The map as SVG tiles of 512 points in Web Mercator: a drawn city round every centre, roads and woods between them.
 * The same tile always looks the same, and lines and names go on in the next one.
 */
export function createTileDrawer(cities: MapCity[]) {
  const { plans, parks, rivers, soundings, rings, mainRoads } = createNetwork(cities);
  const getCountryside = createCountryside(plans);

  return (level: number, column: number, row: number) => {
    const tile = createTile(level, column, row);
    const { zoom } = tile;
    const { woods, lanes } = getCountryside(tile);
    /** Lines grow with the zoom level, but slower than the map. */
    const grow = (width: number, speed = zoom > 11 ? 0.42 : 0.6) =>
      Math.round(width * 2 ** (speed * (zoom - 11)) * 10) / 10;
    // The speed is given so that the river keeps 0.6 above zoom 11 as well: at zoom 13 it is 43.7
    // wide, while a line of 2 with the default speed is only 3.6.
    const river = grow(19, 0.6);
    const streets = plans.map((plan, index) =>
      drawStreets(
        plan,
        tile,
        (point) => soundings[index](tile.toWorld(point)) * tile.scale > river / 2 + ROOM_FOR_NAME,
      ),
    );
    // An empty path comes back as it is, so a layer with nothing in this tile adds no element.
    const stroke = (path: string, width: number, color: string) =>
      path && `<path d="${path}" stroke="${color}" stroke-width="${width}"/>`;
    const strokeAll = (ways: Way[], width: number, color: string) =>
      stroke(ways.map((way) => tile.trace(way, width)).join(''), width, color);

    // Later strings cover earlier ones. Main roads and rings are stroked twice, first wider in the
    // edge colour, which leaves 0.7 or 1 point on either side. All edges of a kind come before its
    // filling, so crossings stay open.
    return [
      '<svg xmlns="http://www.w3.org/2000/svg" width="512" height="512">',
      '<path d="M0 0H512V512H0Z" fill="#F4F1EC"/>',
      `<path d="${tile.fence([...parks, ...woods])}" fill="#CDE9B5"/>`,
      '<g fill="none" stroke-linecap="round" stroke-linejoin="round">',
      stroke(lanes, grow(2), '#FFFFFF'),
      ...streets.flatMap(({ nets }) =>
        nets.map((path, net) => stroke(path, grow(net > 1 && zoom > 12 ? 1.4 : 2), '#FFFFFF')),
      ),
      strokeAll(rivers, river, '#D5F2FF'),
      strokeAll(mainRoads, grow(5) + 1.4, '#ECE8E1'),
      strokeAll(mainRoads, grow(5), '#FFFFFF'),
      strokeAll(rings, grow(6) + 2, '#FFD9A8'),
      strokeAll(rings, grow(6), '#FFEDD5'),
      '</g>',
      '<g font-family="Inter,system-ui,sans-serif" font-size="10" text-anchor="middle" fill="#8A9299" stroke="#FFFFFF" stroke-width="3" stroke-linejoin="round" paint-order="stroke">',
      ...streets.flatMap(({ names }) => names),
      ...plans.map((plan) => drawNames(plan, tile)),
      '</g></svg>',
    ].join('');
  };
}
