/**
 * What the customer was about to do before having to sign in or to be checked. It is run afterwards and
 * may give back a further step.
 */
export type Continuation = () => unknown;
