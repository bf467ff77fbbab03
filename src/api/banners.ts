import type { BilingualText } from '@/base/BilingualText';

import { fetchApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers } from './normalise';
import type { PromotionBenefit } from './promotions';

/** A banner that the server wants this customer to see. */
export type ClientBanner = {
  bannerType: 'loyalty' | 'priorityBooking' | 'prolongation' | 'documentsRequired';
  title?: BilingualText;
  description?: BilingualText;
  altTitle?: BilingualText;
  /** Loyalty: what the offer gives; `both` grants everything, otherwise the customer chooses. */
  benefits?: PromotionBenefit[];
  both?: boolean;
  /** Prolongation: the rent that may be prolonged. */
  vehicleId?: number;
  sessionId?: string;
  /** Priority booking: the tariffs whose model list shows the banner. */
  orderTypes?: string[];
  /** Documents: photos are awaited already. */
  waitPhotoStatus?: boolean;
};

export const getClientBanners = () =>
  fetchApiList<ClientBanner>({ method: 'client/getBanners' }).then(withNumbers('vehicleId', 'count'));

export const CLIENT_RESCORING_STATUS = {
  NEED_SCORING: 'needScoring',
  SCORING_IN_PROGRESS: 'scoringInProgress',
  SCORING_PASSED: 'scoringPassed',
  SCORING_FAILED: 'scoringFailed',
} as const;

/** Where the repeated security check of a customer stands. */
export type RescoringStatus = {
  scoringStatus: (typeof CLIENT_RESCORING_STATUS)[keyof typeof CLIENT_RESCORING_STATUS];
  scoringRequired?: boolean;
  /** The prolongation offer may show its button. */
  buttonActive?: boolean;
  documentsExpired?: boolean;
  /** Explains expired documents. */
  title?: BilingualText;
};

export const getClientRescoringStatus = (
  action: 'newSession' | 'prolongation' = 'newSession',
  dateStart?: string,
) => fetchApi<RescoringStatus>({ method: 'client/getRescoringStatus', action, dateStart });
