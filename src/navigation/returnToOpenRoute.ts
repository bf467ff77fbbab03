import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** `navigate` goes back to a route that is already in the stack; by itself it would open it twice. */
export const returnToOpenRoute = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: true, merge: true } }
        : action,
      options,
    ),
});
