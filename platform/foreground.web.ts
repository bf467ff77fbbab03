/*
 * A change of the page's visibility goes out through `browserPhone.foreground`, and the listener
 * below keeps the latest state, so that `getState` answers at once.
 */
import { browserPhone } from './browserPhone';
import type { Foreground, ForegroundState } from './foreground.types';

let state: ForegroundState = 'active';
browserPhone.foreground.listen((newState) => (state = newState));

document.addEventListener('visibilitychange', () =>
  browserPhone.foreground.send(document.visibilityState === 'visible' ? 'active' : 'background'),
);

export const foreground: Foreground = {
  getState: () => state,
  onChange: browserPhone.foreground.listen,
};
