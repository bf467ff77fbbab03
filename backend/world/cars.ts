import { cityOf } from './cities.ts';
import { dealerships, type Dealership } from './dealerships.ts';
import { models, type Model, type Trim } from './models.ts';
import type { Paint } from './paints.ts';

/** Every tariff has cars of its own. */
export type Fleet = 'freedom' | 'vozodered' | 'freedom_vavova' | 'country';

export type Car = {
  /** `last_id` or `vehicle_id` in calls. */
  id: number;
  model: Model;
  trim: Trim;
  paint: Paint;
  dealership: Dealership;
  fleet: Fleet;
  supply: 'stock' | 'preorder' | 'rented';
  license: string;
  vin: string;
  simId: string;
};

const fleets: Fleet[] = ['freedom', 'vozodered', 'freedom_vavova', 'country'];

/** How many cars of one look and equipment a dealership has; every shelf begins elsewhere in the row. */
const shelf = [1, 0, 0, 2, 0, 1, 0];

const plateLetters = 'авекмнорстух';

function supplyOf(model: Model, dealership: Dealership, fleet: Fleet): Car['supply'] | undefined {
  if (model.supply === 'none' || dealership.supply === 'none') return undefined;
  // Days are rented out at once: whatever stands at a dealership can be taken, nothing else can.
  if (fleet === 'country') return dealership.supply === 'stock' ? 'stock' : undefined;
  if (model.supply === 'rented') return 'rented';
  return model.supply === 'preorder' ? 'preorder' : dealership.supply;
}

function newCar(
  id: number,
  parts: Pick<Car, 'model' | 'trim' | 'paint' | 'dealership' | 'fleet' | 'supply'>,
): Car {
  const letter = (step: number) => plateLetters[(id * step) % plateLetters.length];
  const digits = String((id * 37) % 1000).padStart(3, '0');
  return {
    id,
    ...parts,
    license: letter(1) + digits + letter(5) + letter(7) + cityOf(parts.dealership.city).plates,
    vin: `XWELM${String(id).padStart(12, '0')}`,
    simId: String(89_701_000_000 + id),
  };
}

/** The same cars at every start. */
function makeCars() {
  const cars: Car[] = [];
  for (const [site, dealership] of dealerships.entries())
    for (const [series, fleet] of fleets.entries())
      for (const [kind, model] of models.entries()) {
        const supply = supplyOf(model, dealership, fleet);
        if (!supply) continue;
        for (const [level, trim] of model.trims.entries())
          for (const [look, paint] of model.paints.entries()) {
            const count = shelf[(site * 3 + series * 2 + kind + level * 4 + look * 5) % shelf.length];
            for (let turn = 0; turn < count; turn++)
              cars.push(newCar(20_001 + cars.length, { model, trim, paint, dealership, fleet, supply }));
          }
      }
  return cars;
}

export const cars = makeCars();
