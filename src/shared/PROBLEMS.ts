/** What the customer reads who is offline, or for whom something has failed otherwise: locale keys. */
export const PROBLEMS = { offline: 'no_internet', failed: 'something_went_wrong' } as const;
