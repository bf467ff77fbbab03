/*
 * Builds the store links of the maker's applications from ids in the platform's settings, read
 * once when the module loads. Each entry pairs a shown name with one link per store.
 */
import { settings } from '@platform/settings';

/** @public This application in the stores. */
export const APP_STORE_ID = settings.APP_STORE_ID,
  GOOGLE_PLAY_ID = settings.GOOGLE_PLAY_ID;

export type LabProduct = { NAME: string; URL: { ios: string; android: string } };

/**
 * The "id" prefix of the App Store address is written here, so the setting must hold the id
 * without it.
 */
const storePages = (appStoreId: string, googlePlayId: string) => ({
  ios: `https://apps.apple.com/app/id${appStoreId}`,
  android: `https://play.google.com/store/apps/details?id=${googlePlayId}`,
});

/** The maker's applications. */
export const CARVESTA_LAB_PRODUCTS = {
  VELMORA_CARVESTA: { NAME: 'Carvesta', URL: storePages(APP_STORE_ID, GOOGLE_PLAY_ID) },
  SOLVANE_CARVESTA: {
    NAME: 'Solvane',
    URL: storePages(settings.SOLVANE_APP_STORE_ID, settings.SOLVANE_GOOGLE_PLAY_ID),
  },
  ZENTRIK: {
    NAME: 'Zentrik',
    URL: storePages(settings.ZENTRIK_APP_STORE_ID, settings.ZENTRIK_GOOGLE_PLAY_ID),
  },
  TIV: { NAME: 'TIV', URL: storePages(settings.TIV_APP_STORE_ID, settings.TIV_GOOGLE_PLAY_ID) },
} as const satisfies Record<string, LabProduct>;
