import { VAVOVA_MONTH_MILEAGE } from '@/base/rents';
import { isTariffFreedomVavova } from '@/base/tariffs';
import { selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** What a `BonusMileageLabel` needs for a tariff, or nothing when it has no bonus. */
export function useBonusMileage(typeOrder: string | null | undefined) {
  const mileages = useAppSelector(selectPromoBonusMileage);
  const bonusMileage = mileages?.[typeOrder?.toUpperCase() ?? ''];
  if (typeof bonusMileage !== 'number' || bonusMileage <= 0) return undefined;
  return { bonusMileage, oldMileage: isTariffFreedomVavova(typeOrder) ? VAVOVA_MONTH_MILEAGE : null };
}
