import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { StepButton } from '@/shared/buttons/StepButton';
import { useGate } from '@/shared/useGate';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { getPromotions } from '@/store/profile/getPromotions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { ModalConfirmDecline } from './ModalConfirmDecline';

type NewYearGameAcceptButtonProps = { pending: boolean; onJoin: () => void };

/** Into the game, by way of the sign-in when that is missing, or out of it. */
export function NewYearGameAcceptButton({ pending, onJoin }: NewYearGameAcceptButtonProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const game = useAppSelector((state) => state.newYearGame.current_status);
  const { pass, isPassing } = useGate();
  const [isDeclining, setIsDeclining] = useState(false);

  async function goOn() {
    if (game?.status) {
      // Other pages may have come in between.
      navigation.navigate('NewYearGameAccept', { needCheckAccess: false }, { merge: true });
      return onJoin();
    }
    await dispatch(getPromotions());
    navigation.navigate('NewYearGameAccept', { needCheckAccess: true }, { merge: true });
  }

  return (
    <>
      <StepButton
        locale="engage"
        disabled={isAuthorized && !game?.isCanJoin}
        pending={isPassing || pending}
        onPress={() => pass(goOn)}
      />
      <StepButton kind="out" locale="refuse_promo" onPress={() => setIsDeclining(true)} />
      <ModalConfirmDecline visible={isDeclining} onHideModal={() => setIsDeclining(false)} />
    </>
  );
}
