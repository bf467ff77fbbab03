import { getCalendars } from 'expo-localization';
import { PixelRatio } from 'react-native';

/** What the phone's owner may change at any time, and the application learns only at a start. */
export const phoneSettings = {
  getTimeZone: () => getCalendars()[0].timeZone,
  /** Android enlarges more than texts by it. */
  getDisplayScale: () => PixelRatio.get(),
};
