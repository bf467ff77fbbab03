import { useState } from 'react';

import { setUsersDocsModalRead } from '@/api/documents';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { useAction } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { fetchUsersDocsExpirationOrDuplicates } from '@/store/userDocumentsModals/fetchUsersDocsExpirationOrDuplicates';
import { userDocumentsModalsActions } from '@/store/userDocumentsModals/userDocumentsModalsSlice';
import { pickText, useLocale } from '@packages/localisation';

import { AnswerModal } from './AnswerModal';
import { closeDialog } from './closeDialog';
import { selectDocumentNotice } from './selectDocumentNotice';

/** Tells the customer that a document expires or was uploaded twice. */
export function UserDocumentsModal({ modalName }: { modalName: string }) {
  const [notice] = useState(useAppSelector(selectDocumentNotice)); // the next one has a dialog of its own
  const { lang } = useLocale();
  const dispatch = useAppDispatch();

  const { run: markAsRead, isRunning } = useAction(
    async () => {
      const answer = await setUsersDocsModalRead(notice.type);
      if (isGoodAnswer(answer)) await dispatch(fetchUsersDocsExpirationOrDuplicates());
      return answer;
    },
    { onDone: leave, onFailed: leave },
  );

  // Where the mark has failed, the notice is still listed: it may come again, but not at once and for ever.
  function leave() {
    dispatch(userDocumentsModalsActions.removeOne(notice.type));
    dispatch(closeDialog(modalName));
  }

  return (
    <AnswerModal
      modalName={modalName}
      title={pickText(notice.data?.title ?? {}, lang)}
      text={pickText(notice.data?.body ?? {}, lang)}
      pending={isRunning}
      primaryButtonText="clear"
      onPrimaryButtonPress={markAsRead}
    />
  );
}
