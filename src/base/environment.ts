import { ENVIRONMENTS, getAPIHost } from '@packages/request';

import { REGIONS } from './regions';

/** Paths of the server's pictures begin with "/" and follow the host directly. */
export const API_CONFIG = { API_HOST_IMAGES: `${getAPIHost()}customer/public` };

/**
 * Where maps look when they know nothing better. The fields change when the customer's city becomes
 * known, so read them when you need them.
 */
export const USER_DEFAULT_REGION = { ...REGIONS.moscow };

export const isProductionEnvironment = getAPIHost() === ENVIRONMENTS.BASE_URL;
export const isStageEnvironment = getAPIHost() === ENVIRONMENTS.STAGE_URL;
export const isDevEnvironment = getAPIHost() === ENVIRONMENTS.DEV_URL;
