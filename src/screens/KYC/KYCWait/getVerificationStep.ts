import { CLIENT_RESCORING_STATUS } from '@/api/banners';
import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';

/** The page that follows the check of the documents; `undefined` while it is still going on. */
export function getVerificationStep(status?: number) {
  switch (status) {
    case CARVESTA_USER_STATUSES.REGISTRATION_COMPLETED:
      return 'KYCSuccess';
    case CARVESTA_USER_STATUSES.REGISTRATION:
    case CARVESTA_USER_STATUSES.REGISTRATION_RETAKE_PHOTO:
      return 'KYCPassport';
    case CARVESTA_USER_STATUSES.BLOCKED:
    case CARVESTA_USER_STATUSES.USER_NOT_FOUND:
      return 'KYCFail';
    default:
      return undefined;
  }
}

/** The same for a customer who is registered, and whose documents are checked again. */
export function getRepeatedVerificationStep(scoringStatus?: string) {
  switch (scoringStatus) {
    case CLIENT_RESCORING_STATUS.SCORING_PASSED:
      return 'KYCSuccess';
    case CLIENT_RESCORING_STATUS.SCORING_FAILED:
      return 'KYCFail';
    default:
      return undefined;
  }
}
