import { getUsersDocsExpirationOrDuplicates } from '@/api/documents';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createDialogFetch } from '../createDialogFetch';
import { userDocumentsModalsActions } from './userDocumentsModalsSlice';

export const fetchUsersDocsExpirationOrDuplicates = createDialogFetch(
  'userDocumentsModals/fetch',
  getUsersDocsExpirationOrDuplicates,
  (answer) => userDocumentsModalsActions.setAll(isGoodAnswer(answer) ? answer : []),
);
