/*
 * Offers the logging functions and starts the session on first import.
 */
import { startSession } from './startSession';

export * from './log';
export { maskSecrets } from './maskSecrets';

startSession();
