import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { checkVehicle } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { isProductionEnvironment } from '@/base/environment';
import { styles as commonStyles } from '@/base/look/styles';
import { NavigationService } from '@/navigation/NavigationService';
import { PressArea } from '@/shared/buttons/PressArea';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { DialogFrame } from '@/shared/dialogs/DialogFrame';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

/** Unlocks the car for a customer who stands beside it, and leads on to its inspection. */
export function TakeCar({ isOrg }: { isOrg: boolean }) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  const { run: unlock, isRunning } = useAction(unlockCar, {
    onDone() {
      close();
      if (navigation.isFocused()) NavigationService.resetRoot('RentDamages', { org: isOrg });
    },
    onFailed: (problem) =>
      toast.show(getLocale(problem === 'offline' ? 'no_internet' : 'no_connection_to_the_car')),
  });

  return (
    <>
      <StepButton locale="take_the_car" pending={isRunning} onPress={() => setIsAsking(true)} />
      <ExtendedModal visible={isAsking} animationType="fade" onRequestClose={close}>
        <PressArea style={commonStyles.fill} onPress={close}>
          <DialogFrame>
            <DialogCard
              title={isOrg ? 'attention' : 'inform'}
              text={isOrg ? 'org_accept_car_attention' : undefined}
              buttons={
                <>
                  <StepButton locale="continue" pending={isRunning} onPress={() => unlock(vehicleID)} />
                  <StepButton kind="out" locale="im_not_near" onPress={close} />
                </>
              }
            >
              <TextVelmora
                look="text"
                locale="continuing_you_confirm_that_you_are_near_the_reserved_car_after_the_doors_are_unlocked_the_car_will_automatically_close_after_30_seconds_if_no_door_or_trunk_is_opened"
              />
            </DialogCard>
          </DialogFrame>
        </PressArea>
      </ExtendedModal>
    </>
  );
}

async function unlockCar(vehicleID: VehicleId) {
  const check = await checkVehicle(vehicleID);
  if (!isGoodAnswer(check)) return check;
  // Test stages have no cars whose doors could open.
  return check.session?.device_data?.checking?.doors === 'OPEN' || !isProductionEnvironment;
}
