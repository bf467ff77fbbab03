/**
 * True with one route or none; an unknown state counts as none.
 */
type Navigation = { getState(): { routes?: readonly unknown[] } | undefined };

export const getIsHideBackButton = (navigation: Navigation) =>
  (navigation.getState()?.routes?.length ?? 0) <= 1;
