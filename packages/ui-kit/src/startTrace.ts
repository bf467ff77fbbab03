import { logInfo } from '@packages/logger';

/** Begins to measure how long something takes. Call what it returns at the end: the log gets the time. */
export function startTrace(id: string | number, name: string) {
  const start = Date.now();
  return () => logInfo('ui-kit', name, `${id}, ${Date.now() - start} ms`);
}
