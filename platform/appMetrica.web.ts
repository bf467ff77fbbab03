import type { AppMetrica } from './appMetrica.types';
import { browserPhone } from './browserPhone';

export const appMetrica: AppMetrica = {
  activate: () => undefined,
  reportEvent: (name, values) => void browserPhone.events.push({ name, values }),
  setUserProfileID: () => undefined,
};
