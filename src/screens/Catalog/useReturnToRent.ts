import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/useAppSelector';

/** Back to the car that the customer has, or waits for. */
export function useReturnToRent() {
  const isRentWait = useAppSelector((state) => state.profile.isRentWait);
  return () => NavigationService.reset(isRentWait ? 'RentStart' : 'RentGoing');
}
