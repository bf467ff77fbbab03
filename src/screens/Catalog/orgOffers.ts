import { TARIFFS } from '@/base/tariffs';

/** What the calls for companies ask for. */
export const ORG_PRODUCT = TARIFFS.FREEDOM.ID.toUpperCase();
export const ORG_USER_TYPE = 'organization';
