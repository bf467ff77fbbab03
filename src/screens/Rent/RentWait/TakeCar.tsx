/*
 * Puts a question between the button and the unlocking. The button only opens the dialog;
 * "continue" calls the unlock it was given, and the dialog stays open, showing that it is pending.
 * The second button, a press on the surrounding area and the system's request to close all run the
 * same close(). Whether an unlocking is under way comes from the parent, so both buttons show it.
 */
import { useState } from 'react';

import { styles as commonStyles } from '@/base/look/styles';
import { PressArea } from '@/shared/buttons/PressArea';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { DialogFrame } from '@/shared/dialogs/DialogFrame';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

type TakeCarProps = { kind: 'next' | 'side'; isOrg: boolean; isUnlocking: boolean; unlock: () => void };

/** Asks whether the customer stands beside the car before it is unlocked. */
export function TakeCar({ kind, isOrg, isUnlocking, unlock }: TakeCarProps) {
  const { getLocale } = useLocale();
  const [isAsking, setIsAsking] = useState(false);

  function close() {
    setIsAsking(false);
    // Closing doesn't take back an unlocking that has been sent. The doors may open after the
    // customer has turned away, so they are told.
    if (isUnlocking) toast.showLong(getLocale('car_may_still_open'));
  }

  return (
    <>
      <StepButton kind={kind} locale="take_the_car" pending={isUnlocking} onPress={() => setIsAsking(true)} />
      <ExtendedModal visible={isAsking} animationType="fade" onRequestClose={close}>
        <PressArea style={commonStyles.fill} onPress={close}>
          <DialogFrame>
            <DialogCard
              title={isOrg ? 'attention' : 'inform'}
              text={isOrg ? 'org_accept_car_attention' : undefined}
              buttons={
                <>
                  <StepButton locale="continue" pending={isUnlocking} onPress={unlock} />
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
