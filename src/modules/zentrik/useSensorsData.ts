import { useAppSelector } from '@/store/useAppSelector';

/** How the car is. What is unknown is 0 or false, but for the doors. */
export function useSensorsData() {
  const { vehicle, sensors } = useAppSelector((state) => state.zentrikReducer);
  return {
    mileage: sensors?.mileage ?? 0,
    fuel: sensors?.fuel ?? 0,
    voltage: sensors?.voltage ?? 0,
    lastMessageTimestamp: sensors?.lastMessageTimestamp ?? 0,
    isDoorsOpen: sensors?.isDoorsOpen,
    isTrunkOpen: sensors?.isTrunkOpen ?? false,
    isEngineStarted: sensors?.isEngineStarted ?? false,
    tankOpacity: vehicle?.tank_opacity ?? 0,
  };
}
