/*
 * Hands the support number to the device as a `tel:` link.
 */
import { CARVESTA_PHONE_NUMBER_CLEANED } from '@/base/contacts';
import { links } from '@platform/links';

export const callSupport = () => links.open(`tel:${CARVESTA_PHONE_NUMBER_CLEANED}`);
