import { settings } from '@platform/settings';

/** The backends that the service runs. Which of them a build talks to is told by `getAPIHost`. */
export const ENVIRONMENTS = {
  BASE_URL: settings.BASE_URL,
  DEV_URL: settings.DEV_URL,
  STAGE_URL: settings.STAGE_URL,
} as const;
