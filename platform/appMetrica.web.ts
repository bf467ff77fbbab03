/*
 * Keeps reported and withheld events in one list on `browserPhone`, with nothing to tell them
 * apart there.
 */
import type { AppMetrica } from './appMetrica.types';
import { browserPhone } from './browserPhone';

const keepEvent: AppMetrica['reportEvent'] = (name, values) =>
  void browserPhone.events.push({ name, values });

export const appMetrica: AppMetrica = {
  activate: () => undefined,
  reportEvent: keepEvent,
  withholdEvent: keepEvent,
  setUserProfileID: () => undefined,
};
