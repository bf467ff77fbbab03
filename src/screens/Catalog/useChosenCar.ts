import { useKept } from '@/shared/useKept';
import { useAppSelector } from '@/store/useAppSelector';

/** What `CarInfo` needs of the order, once trim and colour are chosen. */
export function useChosenCar() {
  const engineInfo = useKept(useAppSelector(({ order }) => order.engine));
  const color = useKept(useAppSelector(({ order }) => order.color));
  return engineInfo && color && { engineInfo, color };
}
