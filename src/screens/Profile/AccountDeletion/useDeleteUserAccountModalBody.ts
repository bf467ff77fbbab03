/*
 * Joins the two inputs, the two steps and the request into what one sheet needs. The step forward
 * passes only with a valid e-mail, and the request leaves only when the digits match; each input's
 * onEndEditing marks its own error and returns the verdict. Success and refusal both close the
 * sheet before their alert is shown.
 */
import { useNavigation } from '@react-navigation/native';

import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { useAction } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';

import { requestAccountDeletion } from './requestAccountDeletion';
import { useConfirmCodeInput } from './useConfirmCodeInput';
import { useEmailInput } from './useEmailInput';
import { useModal } from './useModal';

/** The way to the deletion of the account: e-mail, own digits, the service's yes. */
export function useDeleteUserAccountModalBody(closeModal: () => void) {
  const { getLocale } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { nextModalState, prevModalState, ...modal } = useModal(closeModal);
  const emailInputProps = useEmailInput();
  const confirmCodeInputProps = useConfirmCodeInput();
  const { email } = emailInputProps;
  const { phoneNumberLastDigits } = confirmCodeInputProps;

  // The step goes back to the first one before closing, so a sheet that stays mounted does not
  // open again at the confirmation.
  function cancel() {
    prevModalState();
    closeModal();
  }

  const { run: requestDeletion, isRunning } = useAction(
    () => dispatch(requestAccountDeletion(email, phoneNumberLastDigits)),
    {
      onDone() {
        confirmCodeInputProps.onDigitChanges('');
        cancel();
        // The customer may have gone to another screen while the request ran, and is not pulled
        // away from it.
        if (navigation.isFocused()) navigationResetToHome();
        const buttons = [{ text: getLocale('well'), style: 'cancel' } as const];
        alert.show({ title: '', message: getLocale('deletion_request_received'), buttons });
      },
      onFailed(_problem, refusal, tell) {
        // Without a refusal the sheet stays open at its step, with the digits kept for another
        // try.
        if (!refusal) return tell();
        cancel();
        alert.show({ title: String(refusal.message || getLocale('something_went_wrong')) });
      },
    },
  );

  return {
    ...modal,
    emailInputProps,
    confirmCodeInputProps,
    isRunning,
    cancel,
    onNextModalStateButtonPressed: () => emailInputProps.onEndEditing() && nextModalState(),
    onDeleteUserAccountButtonPress: () => confirmCodeInputProps.onEndEditing() && void requestDeletion(),
  };
}
