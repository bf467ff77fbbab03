import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { cancelSubscribe, getCancelFine } from '@/api/driving';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { Loading } from '@/shared/Loading';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

/** The way out of a booked rent. Nobody cancels before they know what it costs. */
export function CancelSubscription({ locale }: { locale: 'cancel' | 'cancellation' }) {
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
  });

  /** Once it has been sent, it can't be taken back. */
  const close = () => !isRunning && setIsAsking(false);

  return (
    <>
      <StepButton
        kind="out"
        locale={locale}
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
              <Loading {...loading} />
            )}
          </DialogCard>
        }
      />
    </>
  );
}
