import { useNavigation } from '@react-navigation/native';

import type { getVehicleDetails } from '@/api/vehicles';

import { useAction } from './useAction';

/** Asks about a car and opens its page, unless the customer has gone elsewhere meanwhile. */
export function useCarPage<Given extends unknown[]>(
  askAboutCar: (...given: Given) => ReturnType<typeof getVehicleDetails>,
) {
  const navigation = useNavigation();
  const { run: openCarPage } = useAction(askAboutCar, {
    onDone: (vehicle) => navigation.isFocused() && navigation.navigate('RentDetails', { vehicle }),
  });
  return openCarPage;
}
