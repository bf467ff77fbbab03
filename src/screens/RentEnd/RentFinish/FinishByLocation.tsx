/*
 * Shows where the car has to be left and, on the finish button, asks the service anew how far away
 * it is. The first answer only fills the page with the place; the one after the press decides. A
 * distance within the limit resets the navigation to the bill, and anything else sets an obstacle
 * that opens one of two dialogs.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { getLocation } from '@/api/rentEnd';
import { RENT_FINISH_PLACE_DISTANCE_DELTA } from '@/base/rents';
import { NavigationService } from '@/navigation/NavigationService';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';

import { DistanceFailModal } from './DistanceFailModal';
import { RentFinish } from './RentFinish';

/**
 * Both rents end in the same way and differ only in the bill they lead to.
 */
export const RentFinishFreedomCountry = () => <FinishByLocation billRoute="BillLogicFreedom" />;
export const RentFinishLogicCountry = () => <FinishByLocation billRoute="BillLogicCountry" />;

/** Leads on to the bill once the service has seen the car where it has to be left. */
function FinishByLocation({ billRoute }: { billRoute: 'BillLogicFreedom' | 'BillLogicCountry' }) {
  const navigation = useNavigation();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  // One value for both dialogs, so they can never be open together.
  const [obstacle, setObstacle] = useState<'isFar' | 'isUnknown'>();
  const { answer: location, reload } = useAnswer(() => getLocation(vehicleID), [vehicleID]);
  const { rus_name: place, address, loc } = location?.dealership ?? {};
  // The coordinates come with the longitude first. Until they are known both stay undefined, and
  // the page falls back to its own defaults.
  const [parkLng, parkLat] = loc?.coordinates.map(Number) ?? [];

  // The location loaded with the page may be outdated, as the car can have moved since; that is
  // why it is not used for the decision.
  const { run: finish, isRunning } = useAction(() => getLocation(vehicleID), {
    onDone({ distance }) {
      // The customer may have left the screen while the check ran. A late answer must then neither
      // open a dialog nor replace the screen they are on.
      if (!navigation.isFocused()) return;
      if (!location) reload(); // the page and the dialog name the place
      // Has to come before the comparison: undefined is not greater than the limit, so a missing
      // distance would otherwise lead straight to the bill.
      if (typeof distance !== 'number') setObstacle('isUnknown');
      else if (distance > RENT_FINISH_PLACE_DISTANCE_DELTA) setObstacle('isFar');
      else NavigationService.reset(billRoute);
    },
    // A check that could not be made says nothing about where the car stands.
    onFailed(problem, _refusal, tell) {
      // Being offline gets the usual message of the action; other failures open the dialog that
      // offers another try.
      if (problem === 'offline') tell();
      else setObstacle('isUnknown');
    },
  });

  const closeDialog = () => setObstacle(undefined);
  return (
    <>
      <RentFinish
        place={place}
        address={address}
        parkLat={parkLat}
        parkLng={parkLng}
        pending={isRunning}
        onButtonPress={finish}
      />
      <ModalWindowFrame
        visibleState={obstacle === 'isFar'}
        modalClose={closeDialog}
        modalWindow={<DistanceFailModal place={place} address={address} modalClose={closeDialog} />}
      />
      <ModalWindowFrame
        visibleState={obstacle === 'isUnknown'}
        modalClose={closeDialog}
        modalWindow={
          <DialogCard
            title="car_place_is_unknown"
            text="car_place_is_unknown_text"
            buttons={
              <>
                <StepButton
                  kind="side"
                  locale="retry"
                  onPress={() => {
                    // Clears the obstacle first, so the dialog is gone while the new check runs
                    // and opens again only if that one fails too.
                    closeDialog();
                    // Nothing waits for the promise here, since the outcome arrives through the
                    // callbacks of the action.
                    void finish();
                  }}
                />
                <StepButton kind="out" locale="no_cancel" onPress={closeDialog} />
              </>
            }
          />
        }
      />
    </>
  );
}
