/**
 * Listens to the phone's back key. The latest listener is asked first; one that returns true keeps the key
 * from the others and from the navigator. The returned function ends the listening.
 */
export type OnBackKey = (handler: () => boolean) => () => void;
