/*
 * Offers a button that opens a question, and cancels the booking from there. The question first
 * loads the present fine and unlocks its confirming button only then. A cancellation ends in one
 * of two ways: with its details it leads to the refund screen, and as 'gone' it shows a toast and
 * lets the router choose what follows. Whether the question is open is held by the parent, not
 * here.
 */
import { useNavigation } from '@react-navigation/native';

import { cancelSubscribe, getCancelFine } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { router } from '@/session/router';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { isBookingGone } from './isBookingGone';

type CancelSubscriptionProps = {
  locale: 'cancel' | 'cancellation';
  /**
   * Locks only the button that opens the question; a question already open goes by its own state.
   */
  disabled: boolean;
  /** The customer is being asked, or the cancellation is on its way. */
  isCancelling: boolean;
  /**
   * Called with true on opening and with false on closing, also right after a successful
   * cancellation.
   */
  setIsCancelling: (isCancelling: boolean) => void;
};

/** The way out of a booked rent. */
export const CancelSubscription = ({
  locale,
  disabled,
  isCancelling,
  setIsCancelling,
}: CancelSubscriptionProps) => (
  <>
    <StepButton kind="out" locale={locale} disabled={disabled} onPress={() => setIsCancelling(true)} />
    {isCancelling && <Question onClose={() => setIsCancelling(false)} />}
  </>
);

/** Nobody cancels before they know what it costs now: the fine grows as the start comes nearer. */
function Question({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  // The question is mounted only while it is open, so each opening asks for the fine afresh and
  // can't show an earlier one.
  const { answer: cancelFines, ...loading } = useAnswer(() => getCancelFine(vehicleID), [vehicleID]);

  const { run: cancel, isRunning } = useAction(() => cancelOnce(vehicleID), {
    onDone(result) {
      // Closed before moving on, so that the question isn't still open when the customer comes
      // back to this screen.
      onClose();
      if (result === 'gone') {
        toast.show(getLocale('cancellation_done'));
        void router(true); // what comes next begins as after a start
        return;
      }
      // With a price of 30 000 and a fine of 1500, the refund goes on as 30 000 and the total
      // price as 28 500. A fine of 0 is passed as null, and sums the service left out count as 0.
      const { _id_session: sessionID, reasons, price = 0, fine = 0 } = result;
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
  const close = () => !isRunning && onClose();

  // While the cancellation runs, both ways of closing do nothing, since they share the same guard.
  return (
    <ModalWindowFrame
      visibleState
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
  );
}

/** The booking may be gone although the answer was lost. */
async function cancelOnce(vehicleID: VehicleId) {
  const answer = await cancelSubscribe(vehicleID);
  if (isGoodAnswer(answer)) return answer;
  // A failure is reported only when the booking is found to be still there. The check belongs to
  // the same action, so the button stays pending until it is over and a second press can't send
  // another cancellation meanwhile.
  return (await isBookingGone(vehicleID)) ? 'gone' : answer;
}
