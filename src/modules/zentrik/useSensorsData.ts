import { useAppSelector } from '@/store/useAppSelector';

/** How the car is. Without a report everything is 0 or false: `lastMessageTimestamp` tells whether there is one. */
export function useSensorsData() {
  const { vehicle, sensors } = useAppSelector((state) => state.zentrikReducer);
  return {
    mileage: sensors?.mileage ?? 0,
    fuel: sensors?.fuel ?? 0,
    voltage: sensors?.voltage ?? 0,
    lastMessageTimestamp: sensors?.lastMessageTimestamp ?? 0,
    isDoorsOpen: sensors?.isDoorsOpen ?? false,
    isTrunkOpen: sensors?.isTrunkOpen ?? false,
    isEngineStarted: sensors?.isEngineStarted ?? false,
    tankOpacity: vehicle?.tank_opacity ?? 0,
  };
}
