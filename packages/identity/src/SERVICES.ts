/*
 * Lists the applications with their project, display name and store links, as a constant table.
 * The links are built from the settings once, when the module loads, so a later change of a
 * setting does not reach them. An entry's key and its `id` can differ, so look up by one or the
 * other, not both alike.
 */
import { PROJECT_ID } from '@packages/request';
import { settings } from '@platform/settings';

/**
 * The first link uses the scheme that opens the App Store application itself.
 */
const storeUrl = (appStoreId: string, googlePlayId: string) => ({
  AppStore: `itms-apps://apps.apple.com/app/id${appStoreId}`,
  GooglePlay: `https://play.google.com/store/apps/details?id=${googlePlayId}`,
});

/** The maker's applications. */
export const SERVICES = {
  ZENTRIK: {
    id: 'ZENTRIK',
    projectId: PROJECT_ID.ZENTRIK,
    name: 'Zentrik',
    storeUrl: storeUrl(settings.ZENTRIK_APP_STORE_ID, settings.ZENTRIK_GOOGLE_PLAY_ID),
  },
  VELMORA_CARVESTA: {
    id: 'VELMORA',
    projectId: PROJECT_ID.VELMORA_CARVESTA,
    name: 'Velmora Carvesta',
    storeUrl: storeUrl(settings.APP_STORE_ID, settings.GOOGLE_PLAY_ID),
  },
  SOLVANE: {
    id: 'SOLVANE',
    projectId: PROJECT_ID.SOLVANE,
    name: 'Solvane',
    storeUrl: storeUrl(settings.SOLVANE_APP_STORE_ID, settings.SOLVANE_GOOGLE_PLAY_ID),
  },
  TIV: {
    id: 'TIV',
    projectId: PROJECT_ID.TIV,
    name: 'Tiv',
    storeUrl: storeUrl(settings.TIV_APP_STORE_ID, settings.TIV_GOOGLE_PLAY_ID),
  },
  UNARO: {
    id: 'UNARO',
    projectId: PROJECT_ID.UNARO,
    name: 'Unaro',
    storeUrl: storeUrl(settings.UNARO_APP_STORE_ID, settings.UNARO_GOOGLE_PLAY_ID),
  },
} as const;
