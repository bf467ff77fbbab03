import type { CatalogModel } from '@/api/catalog';

export type ProductFigures = {
  /** Free cars. */
  count: number;
  /** Roubles a month, `null` when no model has a price. */
  price: number | null;
};

export function summariseModels(models: Partial<CatalogModel>[]): ProductFigures {
  const prices = models.flatMap(({ min_price }) => min_price || []);
  return {
    count: models.reduce((sum, { availability }) => sum + (availability || 0), 0),
    price: prices.length ? Math.min(...prices) : null,
  };
}
