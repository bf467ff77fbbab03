/** What stands between the API root and an endpoint. */
export const BACKEND_SERVICES = {
  MTA: 'mta/',
  USER: 'master-user', // its endpoints begin with "/"
  CUSTOMER: 'customer/',
  TIV: 'tiv/',
  CREDIT: 'credit/',
  INSURANCE: 'insurance/',
  FLOW: 'flow/',
  AUTH: 'auth/',
  CARVESTA: 'api/pmobile/',
  MASTER_USER: 'master-user/',
  NEST_CARVESTA: 'nest-carvesta/',
} as const;
