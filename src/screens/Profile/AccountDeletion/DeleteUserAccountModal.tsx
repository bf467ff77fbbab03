/*
 * Puts both steps of the request into one sheet. useDeleteUserAccountModalBody gives the current
 * step, the input props and the handlers; this component picks the content by modalState and hands
 * it its share. The hook is called above both steps, so its state outlives the change from one to
 * the other.
 */
import { DeleteUserAccountModalConfirm } from './DeleteUserAccountModalConfirm';
import { DeleteUserAccountModalContent } from './DeleteUserAccountModalContent';
import { DeletionSheet } from './DeletionSheet';
import type { DeletionModalProps } from './DeletionSheet';
import { useDeleteUserAccountModalBody } from './useDeleteUserAccountModalBody';

type DeleteUserAccountModalProps = DeletionModalProps & {
  /** Names of the applications that lose the account too. */
  projects: string;
};

/** Takes the request to delete the account, in two steps so that nobody sends it by accident. */
export function DeleteUserAccountModal({
  projects,
  isModalVisible,
  closeModal,
}: DeleteUserAccountModalProps) {
  // closeModal goes to the hook alone. The sheet and the no_cancel buttons use the hook's cancel,
  // while going back has a handler of its own.
  const { modalState, cancel, isRunning, ...body } = useDeleteUserAccountModalBody(closeModal);
  // Any state other than 'confirm' shows the first step.
  const isConfirming = modalState === 'confirm';
  return (
    <DeletionSheet
      isModalVisible={isModalVisible}
      closeModal={cancel}
      onBackButtonPress={body.backButtonHandler}
      isHigh={!isConfirming}
    >
      {isConfirming ? (
        <DeleteUserAccountModalConfirm
          confirmCodeInputProps={body.confirmCodeInputProps}
          pending={isRunning}
          onMainButtonPress={cancel}
          onTransparentButtonPress={body.onDeleteUserAccountButtonPress}
        />
      ) : (
        <DeleteUserAccountModalContent
          projects={projects}
          emailInputProps={body.emailInputProps}
          onMainButtonPress={cancel}
          onTransparentButtonPress={body.onNextModalStateButtonPressed}
        />
      )}
    </DeletionSheet>
  );
}
