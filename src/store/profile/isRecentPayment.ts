import type { AwaitedPayment } from './profileSlice';

/** Milliseconds in which the service surely makes the rent of a payment. Where there is none by then, nobody has paid. */
const BOOKING_TIME = 3_600_000;

export const isRecentPayment = ({ time }: AwaitedPayment) => Date.now() - time < BOOKING_TIME;
