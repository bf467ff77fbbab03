/** `last_id` of a car, by which nearly every call knows it. Empty: there is no car. */
export type VehicleId = number | '';
