import { CommonActions } from '@react-navigation/native';

import { NavigationService } from '@/navigation/NavigationService';
import type { RouteItem, RouteRecord } from '@/navigation/NavigationService';

/**
 * Puts the next step in the place of pages that have had their time, wherever they lie by now: what the customer has
 * opened above them stays, and the back key never finds them again. A step that is open already stays where it is.
 */
export function replacePages(isOver: (route: RouteRecord) => boolean, nextStep?: RouteItem) {
  const state = NavigationService.getState();
  const place = state?.routes.findIndex(isOver) ?? -1;
  if (!state || place < 0) return;

  const routes: RouteRecord[] = state.routes.filter((route) => !isOver(route));
  const open = routes.findIndex(({ name }) => name === nextStep?.name);
  if (open >= 0) {
    // Parameters that the step leaves out stay as they were: where the customer goes on, for instance.
    const given = Object.entries(nextStep?.params ?? {}).filter(([, value]) => value !== undefined);
    routes[open] = { ...routes[open], params: { ...routes[open].params, ...Object.fromEntries(given) } };
  } else if (nextStep) routes.splice(place, 0, nextStep as RouteRecord); // the navigator adds the key
  NavigationService.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}
