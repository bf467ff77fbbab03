import { ENVIRONMENTS, getAPIHost } from '@packages/request';

/** Paths of the server's pictures begin with "/" and follow the host directly. */
export const API_CONFIG = { API_HOST_IMAGES: `${getAPIHost()}customer/public` };

export const isProductionEnvironment = getAPIHost() === ENVIRONMENTS.BASE_URL;
/** @public Nothing tells one backend for tests from the other. */
export const isStageEnvironment = getAPIHost() === ENVIRONMENTS.STAGE_URL,
  isDevEnvironment = getAPIHost() === ENVIRONMENTS.DEV_URL;
