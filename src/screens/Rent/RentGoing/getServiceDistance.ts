/** Kilometres from one service to the next. */
const SERVICE_INTERVAL = 15_000;

/** From here on the customer should think of it. */
export const SERVICE_IS_NEAR = 1000;

/** Kilometres to the next service; a car that has just come to it has none left. */
export const getServiceDistance = (odometer = 0): number =>
  odometer ? Math.ceil(odometer / SERVICE_INTERVAL) * SERVICE_INTERVAL - odometer : SERVICE_INTERVAL;
