import { selectIsAuthorized } from '@/store/auth/authSlice';
import { store } from '@/store/store';

/**
 * Applies an answer about the customer, unless they have signed out before it came. Whoever is signed in by then may be
 * somebody else. The token cannot tell them apart: it changes while they are signed in.
 */
export async function whileSignedIn<Answer>(coming: Promise<Answer>, apply: (answer: Answer) => void) {
  let isSameCustomer = true;
  const stopWatching = store.subscribe(() => {
    isSameCustomer &&= selectIsAuthorized(store.getState());
  });
  const answer = await coming;
  stopWatching();
  if (isSameCustomer) apply(answer);
}
