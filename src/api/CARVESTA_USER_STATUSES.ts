/** `status` of a profile. Both document checks with a number are the same to the customer. */
export const CARVESTA_USER_STATUSES = {
  BLOCKED: 0,
  REGISTRATION: 1,
  REGISTRATION_RETAKE_PHOTO: 3,
  DOC_CHECK: 2,
  DOC_CHECK1: 5,
  DOC_CHECK2: 7,
  DOC_CHECK3: 8,
  REGISTRATION_COMPLETED: 4,
  CARD_BINDING_NEEDED: 13,
  /** No profile has it: the request layer reports it for a customer whom the backend does not know. */
  USER_NOT_FOUND: 42,
} as const;
