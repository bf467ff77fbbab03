/** For a caller who has nothing to do. */
export const emptyFunction = () => {};

/** For a header part that draws nothing. */
export const nullFunction = () => null;
