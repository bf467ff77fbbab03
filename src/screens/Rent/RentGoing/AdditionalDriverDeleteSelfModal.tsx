/*
 * Runs a two-step dialog: first the question with the last digits, then the notice that the
 * request has arrived. Confirming calls `removeOnce` through `useAction`, and success sets
 * `isDone`, which swaps the question for the notice. The owner hears of it twice, once when the
 * request succeeds and once when the notice is closed.
 */
import { useState } from 'react';

import { driverRemoveYourSelf } from '@/api/drivers';
import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { LastDigitsDialog } from '@/shared/dialogs/LastDigitsDialog';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

type AdditionalDriverDeleteSelfModalProps = {
  visible: boolean;
  sessionId: string;
  /** The request has arrived. */
  onRemoveYourSelfSuccess?: () => void;
  /** The customer has read that. */
  onRemoveYourSelf: () => void;
  onDismiss: () => void;
};

/** An additional driver asks to leave the rent, and confirms it by the end of their own number. */
export function AdditionalDriverDeleteSelfModal({
  visible,
  sessionId,
  onRemoveYourSelfSuccess,
  onRemoveYourSelf,
  onDismiss,
}: AdditionalDriverDeleteSelfModalProps) {
  const { getLocale } = useLocale();
  const { maskedPhone } = useOwnPhone();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const [isDone, setIsDone] = useState(false);
  // No `onFailed` is given, so a failure is left to `useAction`. `isDone` stays false and the
  // question remains in place.
  const { run: askForRemoval, isRunning } = useAction(() => removeOnce(sessionId, vehicleID), {
    onDone: () => {
      setIsDone(true);
      onRemoveYourSelfSuccess?.();
    },
  });

  // `isDone` is reset before the owner is told, so a component that stays mounted starts with the
  // question next time.
  function leave() {
    setIsDone(false);
    onRemoveYourSelf();
  }

  // This branch comes before `visible` is looked at. An owner may hide the question in
  // `onRemoveYourSelfSuccess` and the notice still shows, as long as the component stays mounted.
  if (isDone)
    return (
      <AlternativeModal visible onRequestClose={leave} onPrimaryButtonPress={leave}>
        <TextVelmora
          style={alternativeModalContentStyles.modalHeaderText}
          locale="additional_driver_delete_self_success_title"
        />
        <TextVelmora
          style={alternativeModalContentStyles.modalText}
          locale="additional_driver_delete_self_success_text"
        />
      </AlternativeModal>
    );

  return (
    <LastDigitsDialog
      visible={visible}
      title="remove_driver_confirmation"
      question={stringTemplateParser(getLocale('remove_driver_self_confirmation_info'), {
        userPhone: maskedPhone,
      })}
      pending={isRunning}
      onConfirm={() => void askForRemoval()}
      onCancel={onDismiss}
    />
  );
}

/** The request may have arrived although the answer was lost. */
async function removeOnce(sessionId: string, vehicleID: VehicleId) {
  // The rent is read only after a bad answer, so the usual case costs one request.
  const answer = await driverRemoveYourSelf(sessionId);
  if (isGoodAnswer(answer)) return answer;
  const driving = await getDriving(vehicleID);
  // The rent must be this very session and be marked as losing its driver; another session's mark
  // proves nothing about this request. If any of the checks fails, the first answer is returned
  // and judged as it was.
  return (isGoodAnswer(driving) && driving._id === sessionId && driving.isRemovingFromSession) || answer;
}
