import { getRootAppState } from '@/store/getRootAppState';

/** Worth asking after every answer: `logout` may have led home meanwhile. */
export const isSignedOut = () => !getRootAppState().auth.isAuthorized;
