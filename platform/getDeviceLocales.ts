import { getLocales } from 'expo-localization';

/** The languages that the owner of the phone prefers, the favourite first. */
export const getDeviceLocales = () =>
  getLocales().map(({ languageTag, languageCode }) => ({ languageTag, languageCode: languageCode ?? 'en' }));
