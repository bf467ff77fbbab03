/*
 * Builds the store and its persistence once, on the first import.
 */
import { configureStoreWithPersist } from './configureStoreWithPersist';

export const { store, persistStore } = configureStoreWithPersist();
