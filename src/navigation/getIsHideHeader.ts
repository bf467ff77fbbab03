/*
 * Looks a route name up in both lists, by exact match.
 */
import { DRAWERS_STACKS_NO_HEADER, ROUTES_NO_HEADER } from './routeLists';

export const getIsHideHeader = (routeName: string) =>
  [...ROUTES_NO_HEADER, ...DRAWERS_STACKS_NO_HEADER].some((name) => name === routeName);
