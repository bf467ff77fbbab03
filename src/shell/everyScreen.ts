/** Empty. `metro.config.js` hangs the code of all screens on it: who loads it has them at hand, and runs none. */
export {};
