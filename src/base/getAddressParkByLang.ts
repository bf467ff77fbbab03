/*
 * Picks a place's address by the application's current language: Russian for "ru", English for any
 * other, undefined if that field is missing.
 */
import { appLanguageCode } from '@packages/localisation';

type Place = { address?: string; address_en?: string };

export const getAddressParkByLang = (place: Place): string | undefined =>
  appLanguageCode.current === 'ru' ? place.address : place.address_en;
