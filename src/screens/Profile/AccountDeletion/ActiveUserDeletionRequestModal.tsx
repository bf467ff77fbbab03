import type { DeletionTicket } from '@/api/accountDeletion';

import { DeleteUserAccountInProgressModalContent } from './DeleteUserAccountInProgressModalContent';
import { DeletionSheet } from './DeletionSheet';
import type { DeletionModalProps } from './DeletionSheet';

type ActiveUserDeletionRequestModalProps = DeletionModalProps & {
  /** The newest first. */
  activeDeletionRequests: DeletionTicket[];
  /** The last one was refused, and the customer wants to ask again. */
  showModalOnRejectedRequest: () => void;
};

/** What has become of the request to delete the account. */
export const ActiveUserDeletionRequestModal = ({
  activeDeletionRequests: [newest],
  showModalOnRejectedRequest,
  ...rest
}: ActiveUserDeletionRequestModalProps) => (
  <DeletionSheet {...rest}>
    {newest && (
      <DeleteUserAccountInProgressModalContent
        activeDeletionRequest={newest}
        showModalOnRejectedRequest={showModalOnRejectedRequest}
      />
    )}
  </DeletionSheet>
);
