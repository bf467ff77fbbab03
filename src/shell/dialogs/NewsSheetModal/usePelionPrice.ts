/*
 * Finds the lowest price among the Pelions that the catalogue lists for a tariff and a city.
 */
import { getModels } from '@/api/catalog';
import type { TariffId } from '@/base/tariffs';
import { useAnswer } from '@/shared/useAnswer';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** What a Pelion costs a month in the customer's city. Absent while it loads. */
export function usePelionPrice(tariff: TariffId, fallbackPrice: number) {
  const city = useAppSelector(selectUserCity);
  // Asks again when the tariff or the city changes.
  const { answer: models, problem } = useAnswer(() => getModels(tariff, city), [tariff, city]);

  // While loading there is no `problem` yet, so the result is `undefined`; after a failure it is
  // the fallback price.
  if (!models) return problem && fallbackPrice;
  const prices = models.filter(({ model_id }) => model_id === 'Pelion').map(({ min_price }) => min_price);
  // Without this check an empty list would give `Infinity`, which is what `Math.min` returns for
  // no arguments.
  return prices.length ? Math.min(...prices) : fallbackPrice;
}
