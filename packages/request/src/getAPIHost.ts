import { settings } from '@platform/settings';

/** The root of the backend that this build talks to; it ends with "/". */
export const getAPIHost = (): string => settings.API_URL;
