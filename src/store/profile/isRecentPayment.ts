import type { AwaitedPayment } from './profileSlice';

/** By then the service has surely made the rent of a payment, in milliseconds. Without one, nobody has paid. */
const BOOKING_TIME = 3_600_000;

export const isRecentPayment = ({ time }: AwaitedPayment) => Date.now() - time < BOOKING_TIME;
