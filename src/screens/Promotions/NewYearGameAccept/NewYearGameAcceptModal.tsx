/*
 * Asks for the player's name and sends the entry for the car it was given. Each change of the name
 * starts a new check with the server, whose result feeds the error text and the button. A
 * successful entry resets the navigation to the rent; a failed one leaves the dialog open with the
 * name in it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { getRefusal, isFinalRefusal } from '@/api/getRefusal';
import { checkNickName } from '@/api/newYearGame';
import type { VehicleId } from '@/api/VehicleId';
import { NavigationService } from '@/navigation/NavigationService';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { TextField } from '@/shared/fields/TextField';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { PROBLEMS } from '@/shared/PROBLEMS';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { joinNewYearGame } from '@/store/newYearGame/playerActions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

type NewYearGameAcceptModalProps = { vehicleId: VehicleId; onClose: () => void };

/** The player's name, and with it the entry into the game. */
export function NewYearGameAcceptModal({ vehicleId, onClose }: NewYearGameAcceptModalProps) {
  const { getLocale } = useLocale();
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.profile.userId);
  // The proposal is made once, on opening: with user id 42 it ends in 42, without one in a blank.
  // A user id that arrives later does not overwrite what is being typed.
  const [nickName, setNickName] = useState(`${getLocale('driver')} ${userId ?? ''}`);
  // The name is the dependency, so the proposal is checked on opening as well, before anything is
  // typed.
  const { answer: name, isPending: isChecking, problem } = useAnswer(() => askAbout(nickName), [nickName]);

  // Sends the name as it stands at the press. unwrap makes a rejected entry count as failed, so
  // onDone, and with it the reset of the navigation, follows a success only.
  const { run: join, isRunning } = useAction(
    () => dispatch(joinNewYearGame({ vehicleId, nickName })).unwrap(),
    { onDone: () => NavigationService.resetRoot('RentGoing') },
  );

  return (
    <ModalWindow
      modalVisible
      modalClose={() => !isRunning && onClose()} // what has been sent leads on to the game
      closeIconVisible
      title={getLocale('make_username')}
      text={getLocale('make_username_text')}
      Content={() => (
        <TextField
          label="username"
          value={nickName}
          onChangeText={setNickName}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          errorText={
            name?.isTaken
              ? `${getLocale('username')} ${getLocale('already_used')}`
              : problem && getLocale(PROBLEMS[problem])
          }
          end={isChecking && <AppActivityIndicator />}
          containerStyle={styles.field}
        />
      )}
      buttonText={getLocale('well')}
      disabled={!nickName || isChecking || name?.isTaken}
      loading={isRunning}
      onButtonPress={() => void join()}
    />
  );
}

/** When the question fails, the name may still be free: the entry itself will tell. */
async function askAbout(nickName: string) {
  // An empty name is not sent to the server; the button is disabled for it anyway. Otherwise only
  // a final refusal, such as a 409, marks the name as taken, while a 500 or a lost connection
  // leaves isTaken false.
  const answer = nickName && (await checkNickName(nickName));
  return { isTaken: isFinalRefusal(getRefusal(answer)) };
}

const styles = StyleSheet.create({ field: { marginTop: scaleVertical(16) } });
