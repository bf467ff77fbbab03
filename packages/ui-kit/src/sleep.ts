/**
 * Gives a promise that resolves once `ms` milliseconds have passed.
 */
export const sleep = (ms: number) => new Promise<void>((wake) => setTimeout(wake, ms));
