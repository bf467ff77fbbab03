/*
 * Picks the path prefix by project, though a car-control request goes to 'mta/manage/' whatever
 * its project is.
 */
import { BACKEND_SERVICES } from './BACKEND_SERVICES';
import { PROJECT_ID } from './PROJECT_ID';

/**
 * A project that isn't listed here gets a bare '/'.
 */
const PREFIXES: Record<string, string> = {
  [PROJECT_ID.TIV]: BACKEND_SERVICES.TIV,
  [PROJECT_ID.ZENTRIK]: BACKEND_SERVICES.CUSTOMER,
  [PROJECT_ID.SOLVANE]: BACKEND_SERVICES.CARVESTA,
  [PROJECT_ID.VELMORA_CARVESTA]: BACKEND_SERVICES.CARVESTA,
  [PROJECT_ID.UNARO]: 'unaro/',
};

/** The service for requests that name none. */
export const getAPISubDomain = (projectId: string, isCarControl = false): string =>
  isCarControl ? 'mta/manage/' : (PREFIXES[projectId] ?? '/');
