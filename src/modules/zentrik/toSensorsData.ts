import type { CarEvent } from '@/api/carControl';
import type { SensorsData } from '@/store/zentrik/zentrikSlice';

/** What the key shows of a car's report. */
export const toSensorsData = ({
  mileage = 0,
  level_fuel_acp1: fuel = 0,
  voltage_onboart: voltage = 0,
  ssc_carClosed_factory_control_panel: isLocked,
  ss_trunk_door_status: isTrunkOpen,
  speed_engine: engineSpeed = 0,
  lastMessageTimestamp,
  unixtime,
}: NonNullable<CarEvent['event']>): SensorsData => ({
  mileage,
  fuel,
  voltage: voltage / 10,
  lastMessageTimestamp: lastMessageTimestamp || unixtime || 0,
  isDoorsOpen: isLocked === undefined ? undefined : isLocked === 0,
  isTrunkOpen: isTrunkOpen === 1,
  isEngineStarted: engineSpeed > 0,
});
