/** The library would also work out calendars and currencies, and a start waits for this. */
export const getDeviceLocales = () =>
  navigator.languages.map((languageTag) => ({ languageTag, languageCode: languageTag.split('-')[0] }));
