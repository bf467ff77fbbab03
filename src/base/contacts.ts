import { settings } from '@platform/settings';

/** As customers read it: in one line. */
export const CARVESTA_PHONE_NUMBER = settings.CARVESTA_PHONE_NUMBER.replaceAll(' ', '\u00a0');
/** Digits only, for "tel:" links. */
export const CARVESTA_PHONE_NUMBER_CLEANED = settings.CARVESTA_PHONE_NUMBER.replace(/\D/g, '');
export const CARVESTA_EMAIL = settings.CARVESTA_EMAIL;
export const INFO_CARVESTA_EMAIL = settings.INFO_CARVESTA_EMAIL;

export const CARVESTA_WEB_SITE = settings.CARVESTA_WEB_SITE;
export const CARVESTA_WEB_SITE_SHORT = CARVESTA_WEB_SITE.replace(/^\w+:\/\//, '');
export const CARVESTA_WEB_SITE_HELP = `${CARVESTA_WEB_SITE}/help`;
export const CARVESTA_WEB_SITE_BONUSES = `${CARVESTA_WEB_SITE}/loyalty/`;

/** The partner insurer's application. */
export const INSURER_APP_WEB_SITE = settings.INSURER_APP_WEB_SITE;
