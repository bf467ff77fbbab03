import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getAdditionalPeriodApplications } from '@/api/prolongation';

import { createFetchAction } from '../createFetchAction';
import { additionalPeriodApplicationsActions } from './additionalPeriodApplicationsSlice';

/**
 * Stores the application the service names. An answer that `isGoodAnswer` rejects is stored as
 * `null`, so an application known earlier disappears with it.
 */
export const fetchAdditionalPeriodApplications = createFetchAction(
  'additionalPeriodApplications/fetch',
  getAdditionalPeriodApplications,
  (answer) => additionalPeriodApplicationsActions.setData(isGoodAnswer(answer) ? answer : null),
);
