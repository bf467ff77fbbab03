/*
 * Forwards settings, events and the profile's id to the AppMetrica SDK through `orElse`; withheld
 * events go nowhere.
 */
import Sdk from '@appmetrica/react-native-analytics';

import type { AppMetrica } from './appMetrica.types';
import { orElse } from './orElse';

export const appMetrica: AppMetrica = {
  activate: (settings) => orElse(undefined, () => Sdk.activate(settings)),
  reportEvent: (name, values) => orElse(undefined, () => Sdk.reportEvent(name, values)),
  withholdEvent: () => undefined,
  // Our `null` for nobody becomes the SDK's `undefined`.
  setUserProfileID: (id) => orElse(undefined, () => Sdk.setUserProfileID(id ?? undefined)),
};
