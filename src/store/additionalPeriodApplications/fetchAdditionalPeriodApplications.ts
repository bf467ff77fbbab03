import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getAdditionalPeriodApplications } from '@/api/prolongation';

import { createDialogFetch } from '../createDialogFetch';
import { additionalPeriodApplicationsActions } from './additionalPeriodApplicationsSlice';

export const fetchAdditionalPeriodApplications = createDialogFetch(
  'additionalPeriodApplications/fetch',
  getAdditionalPeriodApplications,
  (answer) => additionalPeriodApplicationsActions.setData(isGoodAnswer(answer) ? answer : null),
);
