import { useEffect, useEffectEvent, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationService } from '@/navigation/NavigationService';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { setVehicleID } from '@/store/profile/profileSlice';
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
  const nextVehicleID = preBookedSuccess ? preBookedVehicle?.vehicleId : undefined;
  const [step, setStep] = useState<'thanks' | 'review' | 'leaving'>('thanks');

  function leave() {
    if (nextVehicleID) dispatch(setVehicleID(nextVehicleID));
    setStep('leaving');
  }

  const goOn = useEffectEvent(() => {
    if (nextVehicleID) NavigationService.resetRoot('RentStart');
    else NavigationService.reset('RatingOfService', { vehicleID, sessionID });
  });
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
      <StoreReviewModal modalVisible={step === 'review'} modalClose={leave} />
    </MessagePage>
  );
}
