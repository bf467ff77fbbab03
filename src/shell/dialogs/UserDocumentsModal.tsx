import { useState } from 'react';

import { setUsersDocsModalRead } from '@/api/documents';
import { withinTime } from '@/session/withinTime';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { fetchUsersDocsExpirationOrDuplicates } from '@/store/userDocumentsModals/fetchUsersDocsExpirationOrDuplicates';
import {
  selectFirstDocumentsModal,
  userDocumentsModalsActions,
} from '@/store/userDocumentsModals/userDocumentsModalsSlice';
import { pickText, useLocale } from '@packages/localisation';

import { AnswerModal } from './AnswerModal';
import { closeDialog } from './closeDialog';

/** Tells the customer that a document expires or was uploaded twice. */
export function UserDocumentsModal({ modalName }: { modalName: string }) {
  const [notice] = useState(useAppSelector(selectFirstDocumentsModal)); // the next one has a dialog of its own
  const [pending, setPending] = useState(false);
  const { lang } = useLocale();
  const dispatch = useAppDispatch();

  async function markAsRead() {
    setPending(true);
    const marking = setUsersDocsModalRead(notice.type);
    // Without a network the mark goes out later: nobody has to wait for that before a notice they have read.
    await withinTime(marking.then(() => dispatch(fetchUsersDocsExpirationOrDuplicates())));
    // Where the mark has failed, the notice is still listed: it may come again, but not at once and for ever.
    dispatch(userDocumentsModalsActions.removeOne(notice.type));
    dispatch(closeDialog(modalName));
  }

  return (
    <AnswerModal
      modalName={modalName}
      title={pickText(notice.data?.title ?? {}, lang)}
      text={pickText(notice.data?.body ?? {}, lang)}
      pending={pending}
      primaryButtonText="clear"
      onPrimaryButtonPress={markAsRead}
    />
  );
}
