import { fetchAdditionalDriverInvites } from '@/store/additionalDriverInvites/fetchAdditionalDriverInvites';
import { fetchAdditionalPeriodApplications } from '@/store/additionalPeriodApplications/fetchAdditionalPeriodApplications';
import { fetchClientBanners } from '@/store/clientBanners/fetchClientBanners';
import { fetchUsersDocsExpirationOrDuplicates } from '@/store/userDocumentsModals/fetchUsersDocsExpirationOrDuplicates';

import type { CheckOutcome } from './openCheckOutcome';

type ForegroundAction = {
  route?: CheckOutcome;
  /** What the message has made out of date. */
  reload: (typeof fetchClientBanners)[];
  /** A screen or a dialog says it all: the message itself is not shown. */
  isSilent?: boolean;
};

const reloadBannersAndModals = [fetchClientBanners, fetchUsersDocsExpirationOrDuplicates];

/** What a message does that arrives while the application is open, by the action in its data. */
export const foregroundActions: Record<string, ForegroundAction | undefined> = {
  ADD_DRIVER_REQUEST: { reload: [fetchAdditionalDriverInvites], isSilent: true },
  ADD_ADDITIONAL_PERIOD_REQUEST: { reload: [fetchAdditionalPeriodApplications], isSilent: true },
  SCORING_APPROVED: { route: 'KYCSuccess', reload: reloadBannersAndModals, isSilent: true },
  SCORING_TEMP_BLOCK: { route: 'KYCFail', reload: reloadBannersAndModals, isSilent: true },
  SCORING_BLOCKED: { route: 'KYCFail', reload: reloadBannersAndModals, isSilent: true },
  RETAKE_DOCUMENTS: { route: 'KYCPassport', reload: reloadBannersAndModals },
  MANUAL_SCORING: { reload: reloadBannersAndModals },
  UPLOAD_DUPLICATE_DOCUMENT: { reload: reloadBannersAndModals },
  EXPIRED_DOCUMENT: { reload: reloadBannersAndModals },
  EXPIRATION_DOCUMENT: { reload: reloadBannersAndModals },
};
