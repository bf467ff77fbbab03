import { getUsersDocsExpirationOrDuplicates } from '@/api/documents';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createFetchAction } from '../createFetchAction';
import { userDocumentsModalsActions } from './userDocumentsModalsSlice';

export const fetchUsersDocsExpirationOrDuplicates = createFetchAction(
  'userDocumentsModals/fetch',
  getUsersDocsExpirationOrDuplicates,
  (answer) => userDocumentsModalsActions.setAll(isGoodAnswer(answer) ? answer : []),
);
