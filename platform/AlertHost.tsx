import type { AlertHostProps } from './alert.types';

/** Stands at the root of the application. Phones draw alerts themselves. */
export const AlertHost = (_props: AlertHostProps) => null;
