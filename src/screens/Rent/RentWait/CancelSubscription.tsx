import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { cancelSubscribe, getActiveDrivings, getCancelFine } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { router } from '@/session/router';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { tellFailure } from '@/shared/tellFailure';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

type CancelSubscriptionProps = { locale: 'cancel' | 'cancellation'; disabled: boolean };

/** The way out of a booked rent. Nobody cancels before they know what it costs. */
export function CancelSubscription({ locale, disabled }: CancelSubscriptionProps) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const [isAsking, setIsAsking] = useState(false);
  const { answer: cancelFines, reload, ...loading } = useAnswer(() => getCancelFine(vehicleID), [vehicleID]);

  const { run: cancel, isRunning } = useAction(() => cancelSubscribe(vehicleID), {
    onDone({ _id_session: sessionID, reasons, price = 0, fine = 0 }) {
      setIsAsking(false);
      navigation.navigate('SubscribeCancel', {
        reasons,
        sessionID,
        refund: price,
        totalPrice: price - fine,
        fine: fine || null,
      });
    },
    async onFailed(problem) {
      if (problem === 'offline') return tellFailure(getLocale);
      // It may have been cancelled, and only the answer lost: what comes next begins as after a start.
      const rents = await getActiveDrivings();
      const isBooked = !isGoodAnswer(rents) || rents.some((rent) => rent.vehicle_id === vehicleID);
      if (isBooked) return tellFailure(getLocale);
      toast.show(getLocale('cancellation_done'));
      await router(true);
    },
  });

  /** Once it has been sent, it can't be taken back. */
  const close = () => !isRunning && setIsAsking(false);

  return (
    <>
      <StepButton
        kind="out"
        locale={locale}
        disabled={disabled}
        onPress={() => {
          reload(); // the fine grows as the start comes nearer
          setIsAsking(true);
        }}
      />
      <ModalWindowFrame
        visibleState={isAsking}
        modalClose={close}
        modalWindow={
          <DialogCard
            title="cancellation"
            buttons={
              <>
                <StepButton
                  kind="side"
                  locale="to_cancel_subscribe"
                  disabled={!cancelFines}
                  pending={isRunning}
                  onPress={cancel}
                />
                <StepButton kind="out" locale="close_window" disabled={isRunning} onPress={close} />
              </>
            }
          >
            {cancelFines ? (
              <TextVelmora look="text">
                {cancelFines.fine
                  ? `${getLocale('cancellation_text_with_fine')} ${printPrice(cancelFines.fine)}.`
                  : getLocale('cancellation_text_without_fine')}
              </TextVelmora>
            ) : (
              <LoadingPart {...loading} />
            )}
          </DialogCard>
        }
      />
    </>
  );
}
