import { ENVIRONMENTS, getAPIHost } from '@packages/request';
import { settings } from '@platform/settings';

/** Paths of the server's pictures begin with "/" and follow the host directly. */
export const API_CONFIG = { API_HOST_IMAGES: `${getAPIHost()}customer/public` };

/** The key of the maps service, and an address that nothing opens yet. */
export const environments = { GOOGLE_API: settings.GOOGLE_API, SOCKET_URL: settings.SOCKET_URL };
export const { APPMETRIKA_APIKEY } = settings;

export const isProductionEnvironment = getAPIHost() === ENVIRONMENTS.BASE_URL;
/** @public Nothing tells one backend for tests from the other. */
export const isStageEnvironment = getAPIHost() === ENVIRONMENTS.STAGE_URL,
  isDevEnvironment = getAPIHost() === ENVIRONMENTS.DEV_URL;
