/*
 * Closes the game for a player whose run has ended, won or lost. `loadGame` fetches the standing
 * through the store, and its answer fills the two `RatingItem` blocks; when it brings none, only
 * that area is left to `LoadingPart` and the rest of the card still renders. The way to the prize
 * hangs on `ident` and on the store's `present` record, not on the fetched standing. A winner also
 * gets a dialog, which leads to the same screen as the present button.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NEW_YEAR_GAME_STATUSES_2021 } from '@/base/promotions';
import { Button } from '@/shared/buttons/Button';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { PromotionBox } from '@/shared/newYearGame/PromotionBox';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { GameButton, GameCard, GameTheEnd } from './GameCard';
import { loadGame } from './loadGame';
import type { NewYearGameProps } from './NewYearGame';
import { useCardSize } from './useCardSize';

/** The game is over: the last place and the points, and the way to the prize for who has won. */
export function NewYearGameEnd({ ident = '' }: NewYearGameProps) {
  const size = useCardSize(ident);
  const { getLocale } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Each of these alone shows the present button, even when `ident` is not `WaitCompletion`. The
  // dialog looks at `hasWon` only.
  const { prize, hasPrize, docsUploaded } = useAppSelector((state) => state.newYearGame.present);
  const { answer: game, ...loading } = useAnswer(() => loadGame(dispatch), [dispatch]);
  // Lives only as long as this mounted card: one mounted anew for a winner opens the dialog again.
  const [isCongratulated, setIsCongratulated] = useState(false);
  const hasWon = ident === NEW_YEAR_GAME_STATUSES_2021.WaitCompletion;

  // The whole card waits only while a request runs with no game at hand. Once `isPending` is false
  // the code goes on even without a game, so that a winner can reach the prize when the points
  // could not be had.
  if (!game && loading.isPending) {
    return (
      <GameCard style={size}>
        <LoadingPart {...loading} />
      </GameCard>
    );
  }
  const takePresent = () => navigation.navigate('NewYearGameTakePresent');
  return (
    <GameCard>
      <GameTheEnd />
      <TextVelmora
        locale="new_year_2021_title"
        look="blockTitle"
        lineHeight={30}
        color={APP_COLORS.VELMORA_BLUE}
      />
      {game ? (
        <View style={styles.rating}>
          <RatingItem title="new_year_game_place" value={game.currentRating} />
          <RatingItem title="new_year_game_total_points" value={game.totalPoint} />
        </View>
      ) : (
        <LoadingPart {...loading} /> // the prize is there all the same
      )}
      <View style={styles.button}>
        <GameButton isMain locale="total_rating" onPress={() => navigation.navigate('NewYearGameRating')} />
      </View>
      {(hasWon || prize || hasPrize || docsUploaded) && (
        <Button style={styles.present} onPress={takePresent}>
          <PromotionBox />
          <TextVelmora locale="take_present" font="VelmoraSansHeadMedium" size={18} />
        </Button>
      )}
      <ModalWindow
        modalVisible={hasWon && !isCongratulated}
        modalColor="green"
        title={getLocale('you_win')}
        text={getLocale('new_year_game_you_win_2')}
        buttonIcon={<PromotionBox />}
        buttonText={getLocale('take_present')}
        onButtonPress={() => {
          // Hides the dialog before leaving. The card may stay mounted beneath the next screen,
          // and `modalVisible` would otherwise still be true there.
          setIsCongratulated(true);
          takePresent();
        }}
      />
    </GameCard>
  );
}

const RatingItem = ({ title, value }: { title: LocaleKey; value: number }) => (
  <View style={styles.item}>
    <TextVelmora
      locale={title}
      font="VelmoraSansHeadBold"
      size={12}
      lineHeight={15}
      position="center"
      upperCase
    />
    <TextVelmora font="VelmoraSansHeadBold" size={32} lineHeight={45} position="center">
      {value}
    </TextVelmora>
  </View>
);

const styles = StyleSheet.create({
  rating: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  item: { flex: 1 },
  button: { flexDirection: 'row' },
  present: {
    gap: scaleHorizontal(8),
    borderWidth: 1,
    borderColor: APP_COLORS.GREEN_CYAN,
    backgroundColor: APP_COLORS.WHITE,
  },
});
