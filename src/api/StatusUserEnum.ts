/** `status` of a profile as the binding of a card reads it. */
export const StatusUserEnum = {
  BLOCKED: 0,
  VERIFIED: 1,
  AWAIT_SCORING: 3,
  APPROVED: 4,
  MANUAL_SCORING: 5,
} as const;
