/*
 * Shows what a cancelled booking costs or gives back, may ask for the reason, and lets the
 * customer settle the rest. The sums come from the route's params, while the chosen reason and its
 * text are kept here and handed to settle on a press. The outcome that the hook reports then rules
 * the page: a problem replaces the news and turns the button into a retry, and a settled one opens
 * the dialog. Both the dialog and the button to try later go out through leave.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { emptyFunction } from '@/base/emptyFunctions';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Notice } from '@/shared/cards/Notice';
import { Total } from '@/shared/cards/Total';
import { SuccessModal } from '@/shared/dialogs/SuccessModal';
import { Page } from '@/shared/pages/Page';
import { Row } from '@/shared/rows/Row';
import { Price } from '@/shared/texts/Price';
import { useBackKey } from '@/shared/useBackKey';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { OTHER_REASON, ReasonPoll } from './ReasonPoll';
import { useCancelledRent } from './useCancelledRent';

/** The service has cancelled a booking. What is left: the reason, and the fine if there is one. */
export function SubscribeCancel({ route: { params } }: ScreenProps<'SubscribeCancel'>) {
  const { refund, fine, totalPrice, reasons = [], isDebt } = params;
  const { getLocale } = useLocale();
  // Undefined until the customer chooses; as long as there is a poll, the main button waits for
  // it.
  const [reason, setReason] = useState<string>();
  // Kept even when another reason is chosen afterwards, which is why the press sends it only along
  // with OTHER_REASON.
  const [description, setDescription] = useState('');
  const { settle, isRunning, outcome, leave } = useCancelledRent(params);
  // Behind this page is a booking that is no more.
  useBackKey(emptyFunction);

  // Undefined before any outcome and also for a settled one, so the notice and the button fall
  // back to their usual words in both cases.
  const problem = outcome && problems[outcome];
  // Whoever returns from the payment has isDebt set, and so isn't asked for a reason again.
  const hasPoll = !isDebt && reasons.length > 0;
  // Number lets a refund of '0' count as nothing, just like 0.
  const comesBack = Number(refund) !== 0; // a company may not have paid yet
  // Nothing to return gets the bare news, whether or not there is a fine. With a refund of 30000,
  // a fine of '1500' picks the reminder about the kept cost, and no fine picks the promise of the
  // full amount.
  const news = !comesBack
    ? 'cancellation_done'
    : fine
      ? 'reminder_if_you_cancel_the_reservation_we_keep_the_cost_of_one_day_of_subscription'
      : 'money_will_be_return_full';
  return (
    <Page
      bottom={
        <>
          {fine && outcome !== 'unknown' && <Total isPaidNow label="fine_for_cancel_subscribe" sum={fine} />}
          <StepButton
            locale={problem ? 'retry' : fine ? 'to_pay' : 'well'}
            disabled={hasPoll && !reason}
            pending={isRunning}
            onPress={() => settle(reason, reason === OTHER_REASON ? description : '')}
          />
          {(problem || isDebt) && <StepButton kind="out" locale="try_later" onPress={leave} />}
        </>
      }
    >
      <Notice kind={problem && 'soon'} locale={problem ?? news} aria-live="polite" />
      {comesBack && (
        <View>
          <Row
            locale="refund"
            value={<Price sum={refund} look="cardTitle" color={APP_COLORS.VELMORA_BLUE} />}
          />
          <View style={styles.total}>
            <Total isPaidNow={!fine} label={fine ? 'total_with_fine' : 'total_to_refund'} sum={totalPrice} />
          </View>
        </View>
      )}
      {hasPoll && (
        <ReasonPoll
          reasons={reasons}
          reason={reason}
          onChoose={setReason}
          description={description}
          onDescribe={setDescription}
        />
      )}
      <SuccessModal
        visible={outcome === 'settled'}
        modalHeader={getLocale('cancellation_done')}
        modalText={fine ? getLocale('fine_was_paid') : undefined}
        modalButtonText={getLocale('success')}
        onPress={leave}
      />
    </Page>
  );
}

/**
 * Needs a key for each outcome of the hook. A settled one has no words here because the dialog
 * tells it; with an unknown one the page also hides the sum of the fine, which may be paid
 * already.
 */
const problems = {
  settled: undefined,
  unpaid: 'cancelled_but_not_paid',
  unknown: 'fine_may_be_paid',
} as const;

const styles = StyleSheet.create({ total: { marginTop: scaleHorizontal(12) } });
