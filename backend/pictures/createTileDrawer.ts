import type { Point } from './drawing/path.ts';
import { createNetwork, type Way } from './map/createNetwork.ts';
import { createTile } from './map/createTile.ts';
import { drawStreets } from './map/drawStreets.ts';
import type { MapCity } from './map/createCityPlan.ts';

/** The map as tiles 256 wide in Web Mercator: a drawn city round every centre, and roads between them. */
export function createTileDrawer(cities: MapCity[]) {
  const { plans, rivers, rings, mainRoads } = createNetwork(cities);

  return (zoom: number, column: number, row: number) => {
    const tile = createTile(zoom, column, row);
    /** Lines grow with the zoom, but slower than the map. */
    const grow = (width: number, speed = zoom > 11 ? 0.42 : 0.6) => +(width * 2 ** (speed * (zoom - 11))).toFixed(1);
    const stroke = (path: string, width: number, color: string) =>
      path ? `<path d="${path}" stroke="${color}" stroke-width="${width}"/>` : '';
    const strokeAll = (ways: Way[], width: number, color: string) =>
      stroke(ways.map((way) => tile.trace(way, width)).join(''), width, color);

    return [
      '<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">',
      '<path d="M0 0H256V256H0Z" fill="#F4F1EC"/>',
      '<g fill="none" stroke-linecap="round" stroke-linejoin="round">',
      ...plans.flatMap((plan) =>
        drawStreets(plan, tile).map((path, net) => stroke(path, grow(net > 1 && zoom > 12 ? 1.4 : 2), '#FFFFFF')),
      ),
      strokeAll(rivers, grow(19, 0.75), '#D5F2FF'),
      strokeAll(mainRoads, grow(5) + 1.4, '#ECE8E1'),
      strokeAll(mainRoads, grow(5), '#FFFFFF'),
      strokeAll(rings, grow(6) + 2, '#FFD9A8'),
      strokeAll(rings, grow(6), '#FFEDD5'),
      '</g></svg>',
    ].join('');
  };
}
