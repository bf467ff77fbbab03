import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { getVehicleDetails } from '@/api/vehicles';

import { useAction } from './useAction';
import { useIsLate } from './useIsLate';

/**
 * Asks about a car and opens its page, unless the customer has gone elsewhere meanwhile. `awaited` is what was asked
 * with, for the pressed link to show that it is at work.
 */
export function useCarPage<Given extends unknown[]>(
  askAboutCar: (...given: Given) => ReturnType<typeof getVehicleDetails>,
) {
  const navigation = useNavigation();
  const [asked, setAsked] = useState<Given>();
  const { run: openCarPage, isRunning } = useAction(
    (...given: Given) => {
      setAsked(given);
      return askAboutCar(...given);
    },
    { onDone: (vehicle) => navigation.isFocused() && navigation.navigate('RentDetails', { vehicle }) },
  );
  return { openCarPage, awaited: useIsLate(isRunning) ? asked : undefined };
}
