/*
 * Shows the two buttons of the entry page and the dialog that confirms a refusal. Joining passes a
 * gate first; a signed-in customer then goes straight on to the entry, while a guest comes back to
 * the page with a parameter that makes it start the entry itself. Refusing asks for confirmation
 * only when signed in, as a guest has nothing to leave and just goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { StepButton } from '@/shared/buttons/StepButton';
import { ModalConfirmDecline } from '@/shared/newYearGame/ModalConfirmDecline';
import { useAction } from '@/shared/useAction';
import { useGate } from '@/shared/useGate';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { leaveNewYearGame } from '@/store/newYearGame/playerActions';
import { getPromotions } from '@/store/profile/getPromotions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

type NewYearGameAcceptButtonProps = { disabled: boolean; pending: boolean; onJoin: () => void };

/** Into the game, by way of the sign-in when that is missing, or out of it. */
export function NewYearGameAcceptButton({ disabled, pending, onJoin }: NewYearGameAcceptButtonProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const { pass, isPassing } = useGate();
  const [isDeclining, setIsDeclining] = useState(false);

  // unwrap turns a rejected thunk into a failure of the action, so the dialog closes and the page
  // changes only after a successful refusal.
  const refuse = useAction(() => dispatch(leaveNewYearGame()).unwrap(), {
    onDone() {
      setIsDeclining(false);
      navigation.navigate('SwitchDrivingList');
    },
  });

  // Keeps the isAuthorized of the render in which the button was pressed. Someone who pressed as a
  // guest therefore takes the second path, even when signed in by the time this runs.
  async function goOn() {
    // needCheckAccess is switched off here, so the entry is started by onJoin alone; merge keeps
    // the other parameters of the page.
    if (isAuthorized) {
      // Other pages may have come in between.
      navigation.navigate('NewYearGameAccept', { needCheckAccess: false }, { merge: true });
      return onJoin();
    }
    // The promotions have to be there before the page starts the entry, since they tell a player
    // from a newcomer.
    await dispatch(getPromotions());
    navigation.navigate('NewYearGameAccept', { needCheckAccess: true }, { merge: true });
  }

  return (
    <>
      <StepButton
        locale="engage"
        disabled={disabled}
        pending={isPassing || pending}
        onPress={() => pass(goOn)}
      />
      <StepButton
        kind="out"
        locale="refuse_promo"
        onPress={() => (isAuthorized ? setIsDeclining(true) : navigation.goBack())}
      />
      <ModalConfirmDecline
        visible={isDeclining}
        isRunning={refuse.isRunning}
        onRefuse={() => void refuse.run()}
        onHideModal={() => setIsDeclining(false)}
      />
    </>
  );
}
