import { cars, type Car, type Fleet } from './cars.ts';

const fleetsByProduct: Record<string, Fleet> = {
  FREEDOM: 'freedom',
  FREEDOM_FILTER: 'freedom',
  FREEDOM_ORGANIZATION: 'freedom',
  FREEDOM_VAVOVA: 'freedom_vavova',
  VOZODERED: 'vozodered',
  COUNTRY: 'country',
};

/** The fleet of a tariff, whose id calls send in either case; none for a tariff without cars. */
export const fleetOf = (tariff: string): Fleet | undefined => fleetsByProduct[tariff.toUpperCase()];

/** The tariff that a question of the catalog is about. Companies have one of their own, with the cars of Vizezad. */
export const tariffOf = ({ product = 'FREEDOM', user_type }: { product?: string; user_type?: string }) =>
  user_type === 'organization' ? 'freedom_organization' : fleetOf(product);

/** What a customer has chosen so far, by the names that calls send. */
export type Choice = {
  fleet?: Fleet;
  city?: string | null;
  model?: string | null;
  engine?: string | null;
  color?: string | null;
  dealership?: string | null;
};

/** The cars that fit a choice. A colour may be named by its hex value. */
export const carsFor = ({ fleet, city, model, engine, color, dealership }: Choice) =>
  cars.filter(
    (car) =>
      (!fleet || car.fleet === fleet) &&
      (!city || car.dealership.city === city) &&
      (!model || car.model.name === model) &&
      (!engine || car.trim.id === engine) &&
      (!color || car.paint.name === color || car.paint.hex === color) &&
      (!dealership || car.dealership.enum === dealership),
  );

export const countOf = (list: Car[], supply: Car['supply']) =>
  list.filter((car) => car.supply === supply).length;

export const availabilityOf = (list: Car[]) => ({
  availability: countOf(list, 'stock'),
  availability_preorder: countOf(list, 'preorder'),
});
