import type { RootState } from '@/store/RootState';
import { userDocumentsModalsSelectors } from '@/store/userDocumentsModals/userDocumentsModalsSlice';

import { hasWords } from './hasWords';

/** The first notice that the customer can read. */
export const selectDocumentNotice = (state: RootState) =>
  userDocumentsModalsSelectors
    .selectAll(state)
    .filter(({ data }) => hasWords(state, [data?.title, data?.body]))[0];
