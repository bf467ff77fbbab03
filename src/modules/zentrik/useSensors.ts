/*
 * Turns the numbers from `useSensorsData` into texts with their units.
 */
import { useState } from 'react';

import { useLocale } from '@packages/localisation';

import { getFuelText } from './getFuelText';
import { renderNumberWithDelimiters } from './renderNumberWithDelimiters';
import { useSensorsData } from './useSensorsData';

/** The car's readings as texts. */
export function useSensors() {
  const { getLocale } = useLocale();
  const { mileage, fuel, voltage, tankOpacity } = useSensorsData();
  // Local state: each component that calls this hook has its own switch, which is false again
  // after a remount.
  const [isFuelInPercent, setIsFuelInPercent] = useState(false);
  return {
    mileageText: `${renderNumberWithDelimiters(mileage)} ${getLocale('km').trim()}`,
    fuelLevelText: getFuelText(fuel, tankOpacity, getLocale('liters_short'), isFuelInPercent),
    voltageText: `${voltage} V`,
    switchFuelView: () => setIsFuelInPercent(!isFuelInPercent),
  };
}
