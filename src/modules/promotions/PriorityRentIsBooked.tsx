/*
 * Shows the booked car with a button to pay and one to give it up. Paying is left to
 * `usePayPriorityRent`, which also gets the loyalty banner. Cancelling goes through a question,
 * then `useCancelPriorityRent` sends the request and calls back if it fails, which swaps the
 * question for an error. Nothing here closes the question after a success: it goes when the card
 * itself is no longer drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ClientBanner } from '@/api/banners';
import type { PreBookedVehicle } from '@/api/client';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { formatMomentDate } from '@/base/phoneTime';
import { Button } from '@/shared/buttons/Button';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { printCar } from './nextCar';
import { NextCarCard } from './NextCarCard';
import { useCancelPriorityRent } from './useCancelPriorityRent';
import { usePayPriorityRent } from './usePayPriorityRent';

/**
 * `vehicle` may come without `preBooked`. The card then shows the car and the cancel button, with
 * no deadline and no way to pay.
 */
type PriorityRentIsBookedProps = {
  vehicle: PreBookedVehicle;
  /** The loyalty banner, from `selectClientBannerLoyalty`. */
  yearPromotion?: ClientBanner | null;
};

/** The next car is set aside. It has to be paid, and can be given up until then. */
export function PriorityRentIsBooked({ vehicle, yearPromotion }: PriorityRentIsBookedProps) {
  const { getLocale } = useLocale();
  // Called even if the button below is not drawn, because hooks must run in the same order on each
  // render.
  const pay = usePayPriorityRent(vehicle, yearPromotion);
  // Without a deadline this stays empty, and so does `date`, which makes the card leave out the
  // line.
  const until = vehicle.preBooked?.until && formatMomentDate(vehicle.preBooked.until);
  return (
    <NextCarCard
      title="priority_rent_done"
      vehicle={vehicle}
      date={until && `${getLocale('need_pay_till')} ${until}`}
    >
      <View style={styles.buttons}>
        {vehicle.preBooked && (
          <Button style={styles.pay} onPress={pay}>
            <TextVelmora
              font="VelmoraSansHeadMedium"
              size={18}
              color={APP_COLORS.VELMORA_BLUE}
              locale="pay"
            />
          </Button>
        )}
        <CancelButton vehicle={vehicle} />
      </View>
    </NextCarCard>
  );
}

/**
 * Keeps the dialogs and their state apart from the card, so opening one doesn't redraw the car and
 * the Pay button.
 */
function CancelButton({ vehicle }: { vehicle: PreBookedVehicle }) {
  const { getLocale } = useLocale();
  // One value for both windows, so the question and the failure can't be open together. Undefined
  // means that neither is.
  const [dialog, setDialog] = useState<'question' | 'failure'>();
  // The failure takes the place of the question in one step.
  const { cancel, isCancelling } = useCancelPriorityRent(vehicle, () => setDialog('failure'));

  /** Once it has been sent, it can't be taken back. */
  const close = () => !isCancelling && setDialog(undefined);

  // Both windows stay mounted and only their visibility changes. In the question the main button
  // keeps the booking and the transparent one cancels it. While the request runs, the first is
  // disabled, the second shows the loading, and `close` does nothing.
  return (
    <>
      <Button style={styles.cancel} onPress={() => setDialog('question')}>
        <TextVelmora font="VelmoraSansHeadRegular" size={18} locale="cancel_order" />
      </Button>
      <ModalWindow
        modalVisible={dialog === 'question'}
        modalClose={close}
        title={getLocale('cancellation')}
        // Nobody should take it for the rent that is running.
        text={`${printCar(vehicle)}\n${getLocale('cancellation_text_without_fine')}`}
        buttonText={getLocale('close_window')}
        disabled={isCancelling}
        onButtonPress={close}
        transparentButtonText={getLocale('to_cancel_subscribe')}
        onTransparentButtonPress={cancel}
        transparentButtonLoading={isCancelling}
      />
      <ModalWindow
        modalVisible={dialog === 'failure'}
        modalClose={close}
        title={getLocale('cancellation')}
        text={getLocale('cancel_order_error')}
        buttonText={getLocale('close_window')}
        onButtonPress={close}
      />
    </>
  );
}

/**
 * Only paying has a filled button. The way out stays transparent, so it doesn't compete with it.
 */
const styles = StyleSheet.create({
  buttons: { gap: scaleHorizontal(4) },
  pay: { backgroundColor: APP_COLORS.WHITE },
  cancel: { backgroundColor: APP_COLORS.TRANSPARENT },
});
