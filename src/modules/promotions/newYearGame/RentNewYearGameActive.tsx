/*
 * Draws the card of a game that is waiting to start, running, broken off or finished. `loadGame`
 * supplies one `game` object, and everything below is derived from it: the row of days from the
 * two statuses, then either the waiting text or `Progress` with its warning, points and buttons.
 * `reload` is the way to fresh data, called when the application comes back to the front and,
 * handed down through `Progress`, after the player has ended or restarted the game in `Warning`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { NewYearGameStatus } from '@/api/newYearGame';
import { DOCUMENTS_PROMOTIONS } from '@/base/documents';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { numberWithSpace } from '@/base/numbers';
import { declOfNum } from '@/base/plurals';
import { NEW_YEAR_GAME_DRIVER_STATUSES, NEW_YEAR_GAME_SESSION_STATUSES } from '@/base/promotions';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { NewYearGameInfoBlock } from '@/shared/newYearGame/NewYearGameInfoBlock';
import { NewYearGamePoints } from '@/shared/newYearGame/NewYearGamePoints';
import { NewYearGameRateDriver } from '@/shared/newYearGame/NewYearGameRateDriver';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { GameButton, GameCard, GameLink, GameTheEnd } from './GameCard';
import { getWarning } from './getWarning';
import { loadGame } from './loadGame';
import type { NewYearGameProps } from './NewYearGame';
import { useCardSize } from './useCardSize';
import { Warning } from './Warning';

const { AWAIT, STARTED, BREAK, WIN, FINISHED } = NEW_YEAR_GAME_SESSION_STATUSES;
const { WANT_TO_VAVOVA } = NEW_YEAR_GAME_DRIVER_STATUSES;

/** How a player stands in the game. */
export function RentNewYearGameActive({ ident = '' }: NewYearGameProps) {
  const dispatch = useAppDispatch();
  // Used for the loading card only. The loaded card gets no size from here and takes the height of
  // its content.
  const size = useCardSize(ident);
  const { answer: game, reload, ...loading } = useAnswer(() => loadGame(dispatch), [dispatch]);
  // Overnight, the application may stay open: the next day has points and warnings of its own.
  useOnReturn((to) => to === 'application' && reload());

  // Only a missing game brings up the loading card. While a game is at hand, a pending reload
  // merely sets `isWaiting`, so the player keeps seeing the figures.
  if (!game) {
    return (
      <GameCard style={size}>
        <LoadingPart {...loading} />
      </GameCard>
    );
  }
  const { statusGame, driverStatus, currentDay } = game;
  return (
    <GameCard isWaiting={loading.isPending}>
      {(statusGame === WIN || statusGame === FINISHED) && <GameTheEnd />}
      <View style={styles.top}>
        <TextVelmora
          locale="new_year_2021_title"
          look="blockTitle"
          lineHeight={30}
          color={APP_COLORS.VELMORA_BLUE}
        />
        <LinkTerms prizesCount={game.prizesCount} />
      </View>
      <NewYearGameInfoBlock
        selectedCount={currentDay}
        showToday={statusGame === STARTED || statusGame === BREAK}
        showNextRed={statusGame === BREAK}
        showNextYellow={driverStatus === WANT_TO_VAVOVA}
        style={styles.days}
      />
      {statusGame === AWAIT ? <TextAwaitGame /> : <Progress game={game} reload={reload} />}
    </GameCard>
  );
}

/**
 * The count of prizes is left out only when it is undefined: a count of 0 is still printed.
 */
function LinkTerms({ prizesCount }: Pick<NewYearGameStatus, 'prizesCount'>) {
  const { getLocale } = useLocale();
  const navigation = useNavigation();
  const { titleLocale, url } = DOCUMENTS_PROMOTIONS.NEW_YEAR_GAME;
  return (
    <View style={styles.line}>
      <GameLink
        locale="terms_play"
        color={APP_COLORS.VELMORA_BLUE}
        onPress={() => navigation.navigate('OpenLink', { title: getLocale(titleLocale), url })}
      />
      {prizesCount !== undefined && (
        <TextVelmora look="secondLine" color={APP_COLORS.TEXT_DARK_GRAY_3}>
          {`${getLocale('prize_places')}: ${prizesCount}`}
        </TextVelmora>
      )}
    </View>
  );
}

/**
 * Takes the place of `Progress` while the status is `AWAIT`, so before the start there are no
 * warnings, no points and no buttons to the map or the rating.
 */
function TextAwaitGame() {
  const { getLocale } = useLocale();
  return (
    <TextVelmora look="secondLine" position="center" upperCase>
      {getLocale('new_year_game_await_1')}
      <TextVelmora look="secondLine" font="VelmoraSansTextBold" upperCase>
        {getLocale('new_year_game_await_2')}
      </TextVelmora>
    </TextVelmora>
  );
}

/**
 * The type follows what `loadGame` returns, less the undefined that the parent has already ruled
 * out by showing its loading card.
 */
type ProgressProps = { game: NonNullable<Awaited<ReturnType<typeof loadGame>>>; reload: () => void };

/** Warnings, and what came of yesterday. */
function Progress({ game, reload }: ProgressProps) {
  const navigation = useNavigation();
  // The map button is disabled only when there are no points at all. With `currentPoint` 0 and
  // `totalPoint` 40 it works, because earlier points count; with -5 and 0 it doesn't.
  const { statusGame, driverStatus, currentPoint, totalPoint, progressPoint } = game;
  // A `BREAK` status gives a final warning, which also hides the points below. `STARTED` with
  // `WANT_TO_VAVOVA` gives one that isn't final, so the points stay. Other pairs give no warning.
  const warning = getWarning(statusGame, driverStatus);
  // Such a driver isn't compared with the others: 0 is passed on, and `TodayText` then omits the
  // sentence. Otherwise 1500 drivers and place 300 give 1200 drivers left behind.
  const hasNoRide = driverStatus === WANT_TO_VAVOVA;
  return (
    <>
      {warning && <Warning {...warning} onChanged={reload} />}
      <View style={styles.divider} />
      <TodayText countBetterThan={hasNoRide ? 0 : game.totalDrivers - game.currentRating} />
      <NewYearGameRateDriver
        rate={progressPoint}
        driverStatus={driverStatus}
        isEmpty={hasNoRide}
        noVavova={hasNoRide && statusGame === BREAK}
        containerInnerLeftStyle={styles.rate}
      />
      {!warning?.isFinal && <NewYearGamePoints todayCount={currentPoint} count={totalPoint} />}
      <View style={styles.line}>
        <GameButton
          locale="see_violate"
          disabled={currentPoint <= 0 && totalPoint === 0}
          onPress={() => navigation.navigate('NewYearGameMap')}
        />
        <GameButton isMain locale="total_rating" onPress={() => navigation.navigate('NewYearGameRating')} />
      </View>
    </>
  );
}

/**
 * With a count of 0, as for the last place (1500 - 1500), only the "yesterday" label remains. The
 * word for drivers is still worked out before that check, but isn't shown.
 */
function TodayText({ countBetterThan }: { countBetterThan: number }) {
  const { getLocale } = useLocale();
  const drivers = declOfNum(countBetterThan, [
    getLocale('better_than_drivers_2_1'),
    getLocale('better_than_drivers_2_2'),
    getLocale('better_than_drivers_2_3'),
  ]);
  return (
    <View style={styles.line}>
      <TextVelmora
        locale="yesterday"
        font="VelmoraSansHeadBold"
        size={12}
        lineHeight={20}
        color={APP_COLORS.DARK_GREY}
        upperCase
      />
      {countBetterThan > 0 && (
        <TextVelmora look="secondLine">
          {getLocale('better_than_drivers_1')}
          <TextVelmora look="secondLine" font="VelmoraSansTextBold">
            {numberWithSpace(countBetterThan)}
          </TextVelmora>
          {drivers}
        </TextVelmora>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: scaleHorizontal(4) },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleHorizontal(10) },
  days: { padding: 0, backgroundColor: APP_COLORS.TRANSPARENT },
  divider: { height: 1, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  rate: { flex: 0.65, justifyContent: 'flex-start' },
});
