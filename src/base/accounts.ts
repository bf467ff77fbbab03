import { withReverseLookup } from './withReverseLookup';

/** @public Status of a legal entity, `org.status` of the profile. */
export const ORG_STATUSES = withReverseLookup({
  BLOCKED: 0,
  REGISTRATION: 1,
  DOC_CHECK: 2,
  DOC_CHECK_2: 3,
  CONTRACT_SIGN: 4,
  CONTRACT_SIGN_2: 5,
  CONTRACT_SIGN_3: 6,
  CONTRACT_SIGN_4: 7,
  CONTRACT_SIGN_5: 8,
  REGISTRATION_COMPLETED: 9,
});

/** @public Nothing compares with these: `isFetchRestricted` tells who is blocked. */
export const LOGIN_STATUSES = { OK: 'ok', RESTRICTED: 'restricted' } as const;

/** Profile `type` of a legal entity; every other type is a person. */
export const LOGIN_TYPES = { ORG: 'org' } as const;

type Payer = { type?: string; org?: { status?: number } };

/** A company whose documents or contract the service is still busy with. */
export const isCompanyAwaited = ({ type, org: { status = ORG_STATUSES.BLOCKED } = {} }: Payer): boolean =>
  type === LOGIN_TYPES.ORG && status >= ORG_STATUSES.DOC_CHECK && status <= ORG_STATUSES.CONTRACT_SIGN_5;

/** A company that may rent cars, also while the customer rents one as a person. */
export const isCompanyAccepted = ({ org }: Payer): boolean =>
  org?.status === ORG_STATUSES.REGISTRATION_COMPLETED;

export const USER_COUNTRY = { RUSSIA: 'russia' } as const;

/** @public Nothing asks for the country while there is only one. */
export const DRIVE_REGIONS = { RUSSIA: 'russia' } as const;

/** What the company-data call looks up. */
export const LEGACY_ENTITY_REQUEST_TYPE = {
  ADDRESS: 'address',
  ORGANIZATION: 'organization',
  BANK: 'bank',
} as const;
