/*
 * Renders the four deletion sheets together and opens the one whose name equals `sheet`; any other
 * value leaves them all closed. They share `close`, and openAfterRefusal goes only to the sheet
 * about former requests. Since the sheets are rendered even before `state` is there, missing data
 * becomes an empty list or an empty string.
 */
import { ActiveUserDeletionRequestModal } from './ActiveUserDeletionRequestModal';
import { DeleteUserAccountModal } from './DeleteUserAccountModal';
import { IsAdditionalDriverModal } from './IsAdditionalDriverModal';
import { NotPayedDebtsModal } from './NotPayedDebtsModal';
import type { AccountDeletion } from './useAccountDeletion';

type DeletionSheetsProps = Pick<AccountDeletion, 'state' | 'sheet' | 'close' | 'openAfterRefusal'>;

/** Closed ones stay: what was typed is still there when the customer comes back to it. */
export const DeletionSheets = ({ state, sheet, close, openAfterRefusal }: DeletionSheetsProps) => (
  <>
    <ActiveUserDeletionRequestModal
      isModalVisible={sheet === 'inProgress'}
      closeModal={close}
      activeDeletionRequests={state?.tickets ?? []}
      showModalOnRejectedRequest={openAfterRefusal}
    />
    <NotPayedDebtsModal isModalVisible={sheet === 'notPayedDebts'} closeModal={close} />
    <IsAdditionalDriverModal
      isModalVisible={sheet === 'additionalDriver'}
      closeModal={close}
      vehicleLicense={state?.drivenCar?.license ?? ''}
    />
    <DeleteUserAccountModal
      isModalVisible={sheet === 'delete'}
      closeModal={close}
      projects={state?.projects ?? ''}
    />
  </>
);
