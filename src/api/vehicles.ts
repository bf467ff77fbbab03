import type { InstantText } from '@/base/phoneTime';

import { fetchApi } from './fetchApi';
import { withNumbers } from './normalise';
import type { VehicleId } from './VehicleId';

/** What the page about a car shows. */
export type VehicleDetails = {
  model_name?: string;
  /** Pictures; the gallery comes first. */
  gallery?: string[];
  images?: string[];
  color?: string;
  engine?: {
    caption?: string;
    displacement?: string;
    /** Horsepower. */
    power?: number;
    /** The last three are locale keys. */
    fuel_type?: string;
    drivetrain?: string;
    transmission?: string;
  };
};

export const getVehicleDetails = (vehicle_id: VehicleId) =>
  fetchApi<VehicleDetails>({ method: 'vehicle/aboutVehicle', vehicle_id }).then(withNumbers('power'));

/** The same for a car that is still being chosen. */
export const freedomModelColorsAbout = (model?: string, engine?: string, color?: string) =>
  fetchApi<VehicleDetails>({ method: 'vehicle/aboutVehicle', model, engine, color }).then(
    withNumbers('power'),
  );

/** `type` is a locale key. */
type InsurancePolicy = { current?: { type: string; docNum: string; endDate: InstantText } };

export type InsuranceInfo = { kasko?: InsurancePolicy; osago?: InsurancePolicy };

export const getInsuranceInfo = (vehicleLastId: VehicleId) =>
  fetchApi<InsuranceInfo>({ method: 'vehicle/getInsurance', vehicleLastId });
