/** `last_id` of a car, by which nearly every call knows it. The application keeps some as texts. */
export type VehicleId = number | string;
