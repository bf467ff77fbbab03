/*
 * Gathers fixed values and addresses for the kit; those taken from the settings are computed once,
 * when the module loads.
 */
import { settings } from '@platform/settings';

export { IS_ANDROID } from '@packages/scaling';

export const LOCALE_DEFAULT = 'en';
export const APP_TOUCHABLE_ACTIVE_OPACITY = 0.7;
export const PROJECT_ID = '';

export const RAT_URL = `${settings.MAKER_WEB_SITE}/service/assistance`;
/**
 * No slash is added after BASE_URL, so the setting has to end with one, whereas MAKER_WEB_SITE
 * above gets its slash here.
 */
export const HARDCODED_USER_AGREEMENT_URL = `${settings.BASE_URL}media/doc/zentrik/UserAgreement.pdf`;
export const HARDCODED_PERSONAL_DATA_AGREEMENT_URL = `${settings.BASE_URL}media/doc/zentrik/ConsentProcessPersData.pdf`;

export const HARDCODED_CAR_POSITION = { latitude: 55.79894, longitude: 37.502346 };
export const HARDCODED_USER_POSITION = { latitude: 55.793331, longitude: 37.617805 };
export const HARDCODED_API_CONFIG = { API_HOST_IMAGES: settings.KIT_IMAGES_URL };
export const HARDCODED_PRODUCT = { FREEDOM: 'FREEDOM' };
