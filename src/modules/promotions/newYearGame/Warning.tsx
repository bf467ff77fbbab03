/*
 * Shows the text of a `GameWarning` with two links, one to finish the game and one to restart it.
 * Both actions go through `withName`, which makes sure of the player's name before the request is
 * sent. When no answer comes back, `hasBecome` asks for the game's status and takes the stage
 * reached as the result. Success closes the dialogs, refreshes the promotions and calls
 * `onChanged` so that the parent can reload; a refused restart opens a dialog of its own instead.
 */
import Hand from 'lucide-react-native/icons/hand';
import Pointer from 'lucide-react-native/icons/pointer';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { finishNewYearGame, getNewYearGameStatusRequest, resetNewYearGame } from '@/api/newYearGame';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NEW_YEAR_GAME_SESSION_STATUSES } from '@/base/promotions';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Icon } from '@/shared/Icon';
import { ModalConfirmDecline } from '@/shared/newYearGame/ModalConfirmDecline';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { getNewYearGameParams } from '@/store/newYearGame/newYearGameActions';
import { getPromotions } from '@/store/profile/getPromotions';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { GameLink } from './GameCard';
import type { GameWarning } from './getWarning';

type WarningProps = GameWarning & { onChanged: () => void };

/** The game is at risk or over: the player can finish it or begin again. */
export function Warning({ texts, isFinal, onChanged }: WarningProps) {
  const { getLocale } = useLocale();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // One value for three dialogs, so that no two of them can be open together.
  const [dialog, setDialog] = useState<'finish' | 'restart' | 'refusal'>();
  const close = () => setDialog(undefined);

  /** Nobody else's game may be touched: without a name nothing is sent. */
  async function withName(call: (userName: string) => Promise<unknown>) {
    // The card comes without it when only the question for the name has failed.
    if (!store.getState().newYearGame.params.userName) await dispatch(getNewYearGameParams());
    // Read from the store again after the wait: a value taken at render would still lack the name
    // that the dispatch may just have brought.
    const { userName } = store.getState().newYearGame.params;
    // Undefined here means that nothing was sent. The callers' `??` then falls through to
    // `hasBecome`, just as it does for a request whose answer is undefined.
    return userName ? call(userName) : undefined;
  }

  // Nobody waits for the promotions here; the card's own reload starts at once beside them.
  function onDone() {
    close();
    void dispatch(getPromotions());
    onChanged();
  }

  const finish = useAction(async () => (await withName(finishNewYearGame)) ?? hasBecome(FINISHED), {
    onDone,
  });
  const restart = useAction(
    async () => {
      // If the reset gave no answer but the game now stands at `AWAIT`, it has in fact been
      // restarted, and the result is true.
      const answer = (await withName(resetNewYearGame)) ?? (await hasBecome(AWAIT));
      // A refusal gets a name of its own so that `onDone` can tell it from success.
      return hasStatusCode(answer) ? 'refused' : answer;
    },
    {
      onDone(answer) {
        // Replaces the restart question, if open, and skips the reload, as the game hasn't
        // changed.
        if (answer === 'refused') setDialog('refusal');
        else onDone();
      },
    },
  );
  // Either action blocks both links, so finishing and restarting can't be started from them while
  // one is under way.
  const isBusy = finish.isRunning || restart.isRunning;

  return (
    <View style={isBusy && styles.busy}>
      <View style={styles.row}>
        <View style={styles.circle}>
          <Icon of={isFinal ? Hand : Pointer} size={20} />
        </View>
        <TextVelmora look="secondLine" style={styles.text}>
          {texts.map((text, part) => (
            <TextVelmora key={text} look="secondLine" font={part % 2 ? 'VelmoraSansTextBold' : undefined}>
              {getLocale(text)}
            </TextVelmora>
          ))}
        </TextVelmora>
      </View>
      <View style={[styles.row, styles.links]}>
        <GameLink locale="stop_play" disabled={isBusy} onPress={() => setDialog('finish')} />
        <GameLink
          locale="start_play_again"
          color={APP_COLORS.VELMORA_BLUE}
          disabled={isBusy}
          // A game that has broken off has nothing left to lose.
          onPress={() => (isFinal ? void restart.run() : setDialog('restart'))}
        />
      </View>
      <ModalConfirmDecline
        visible={dialog === 'finish'}
        isRunning={finish.isRunning}
        onRefuse={() => void finish.run()}
        onHideModal={close}
      />
      <ModalWindow
        modalVisible={dialog === 'restart'}
        modalClose={close}
        title={getLocale('start_play_again')}
        text={getLocale('start_play_again_desc')}
        buttonText={getLocale('start_play_again')}
        loading={restart.isRunning}
        onButtonPress={() => void restart.run()}
        transparentButtonText={getLocale('cancel')}
        onTransparentButtonPress={close}
      />
      <ModalWindow
        modalVisible={dialog === 'refusal'}
        modalClose={close}
        title={getLocale('new_year_game_reset_error_title')}
        text={getLocale('new_year_game_reset_error_text')}
        buttonText={getLocale('close')}
        onButtonPress={close}
      />
    </View>
  );
}

/**
 * Declared below `Warning` but read only when an action runs, by which time the whole module has
 * been evaluated.
 */
const { AWAIT, FINISHED } = NEW_YEAR_GAME_SESSION_STATUSES;

/** Where an answer was lost, the game itself tells whether the request has arrived. */
async function hasBecome(stage: string): Promise<boolean> {
  const game = await getNewYearGameStatusRequest();
  // A failed status request counts as false, so an unconfirmed change is never reported as done.
  return isGoodAnswer(game) && game.statusGame === stage;
}

/** So the service refuses to begin again. What was never sent has `isError`, or a code that is no HTTP status. */
function hasStatusCode(answer: unknown) {
  // The answer may also be a boolean or null: `?? {}` covers null, and a boolean simply has no
  // such fields, which leaves the code at 0. So 409 without `isError` is a refusal, while 0, 600
  // or anything with `isError` is not.
  const { statusCode = 0, isError } = (answer ?? {}) as { statusCode?: number; isError?: boolean };
  return !isError && statusCode > 0 && statusCode < 600;
}

const styles = StyleSheet.create({
  busy: { opacity: 0.4 },
  row: { flexDirection: 'row', gap: scaleHorizontal(12) },
  circle: {
    ...scaleCircle(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.YELLOW,
  },
  text: { flex: 1 },
  links: { justifyContent: 'space-between', marginTop: scaleHorizontal(12) },
});
