import type { CatalogModel } from '@/api/catalog';

import { sortByStock } from '../sortByStock';

/** Who books by priority sees only what there is; everybody else can ask to be told about the rest. */
export const filterCars = (cars: CatalogModel[], isPriority: boolean): CatalogModel[] =>
  sortByStock(
    isPriority ? cars.filter((car) => car.availability > 0 || car.availability_preorder > 0) : cars,
  );
