import { reloadAppAsync } from 'expo';

/** Starts the application again from its entry. */
export const restart = () => void reloadAppAsync();
