/** Stands at the root of the application. Phones draw alerts themselves. */
export const AlertHost = () => null;
