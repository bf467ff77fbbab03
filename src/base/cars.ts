/*
 * Gathers the constant values that describe a car: states of its doors, models and fuels.
 */
import { ownNames } from './ownNames';

/** @public The digital key has `isDoorsOpen` instead. */
export const DOORS_STATUSES = ownNames('OPEN', 'CLOSE');

export const CAR_MODELS = {
  DORNA: 'Dorna',
  HARLOW: 'Harlow',
  LYRAND: 'Lyrand',
  VANTO: 'Vanto',
  MARISOL: 'Marisol',
  ORSIVAL: 'Orsival',
} as const;

/**
 * The values are locale keys too, so a new fuel needs a text under its value.
 */
export const FUEL_TYPES = {
  DIESEL: 'diesel',
  GASOLINE_92: 'gas_92',
  GASOLINE_95: 'gas_95',
  GASOLINE_98: 'gas_98',
} as const;
