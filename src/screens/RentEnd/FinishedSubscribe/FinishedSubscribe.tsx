/*
 * Thanks the customer at the end of a rent, asks for a store review and then leaves the screen.
 * The step runs one way, from thanks through review to leaving, and the last one starts a delayed
 * move to another page. Meanwhile the state of the next booked vehicle is fetched, so that its
 * page is usually known by the time of leaving.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getDriving } from '@/api/driving';
import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { getRentPage, openRent } from '@/session/openRent';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { useAnswer } from '@/shared/useAnswer';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { afterInteractions } from '@platform/afterInteractions';

import { FinishFlag } from './FinishFlag';
import { StoreReviewModal } from './StoreReviewModal';

/** The dialog has faded out by then. */
const LEAVING_DELAY = 350;

/** The end of a rent. It leads to the next one that is booked already, or to a rating. */
export function FinishedSubscribe({ route }: ScreenProps<'FinishedSubscribe'>) {
  const { vehicleID, sessionID } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { preBookedSuccess, preBookedVehicle } = useAppSelector((state) => state.profile.origin);
  // Without a successful booking there is no vehicle to ask about, and the way leads to the
  // rating.
  const nextVehicleID = preBookedSuccess ? preBookedVehicle?.vehicleId : undefined;
  const { answer: nextRent } = useAnswer(
    async () => nextVehicleID && getDriving(nextVehicleID),
    [nextVehicleID],
  );
  const [step, setStep] = useState<'thanks' | 'review' | 'leaving'>('thanks');

  // An effect event sees the values of the latest render, so an answer that arrives during the
  // delay still counts though the effect depends on the step alone.
  const goOn = useEffectEvent(() => {
    const page = nextRent ? getRentPage(nextRent.status_session) : 'RentStart'; // it asks once more
    if (nextVehicleID && page) dispatch(openRent(nextVehicleID, page, true));
    else NavigationService.reset('RatingOfService', { vehicleID, sessionID });
  });
  // What is returned here becomes the cleanup of the effect, which React runs on unmounting or
  // when the step changes.
  useEffect(() => (step === 'leaving' ? afterInteractions(() => goOn(), LEAVING_DELAY) : undefined), [step]);

  return (
    <MessagePage
      picture={<FinishFlag />}
      title="subscribe_finished"
      why="thanks_for_using_app"
      bottom={
        <StepButton
          locale="it_was_good"
          pending={step === 'leaving'}
          onPress={() => setStep((before) => (before === 'thanks' ? 'review' : before))}
        />
      }
    >
      <StoreReviewModal modalVisible={step === 'review'} modalClose={() => setStep('leaving')} />
    </MessagePage>
  );
}
